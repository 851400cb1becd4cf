import { useState } from 'react';
import { View, type LayoutChangeEvent } from 'react-native';
import { Benefits } from './Benefits';
import { Header } from './Header';
import { HowTo } from './HowTo';
import { Questions } from './Questions';
import { StakingRate } from './StakingRate';
import { Timeline } from './Timeline';
import { WhatIs } from './WhatIs';

const topOf = ({ nativeEvent }: LayoutChangeEvent) => nativeEvent.layout.y;

/** Introduces staking ether; `scrollTo` moves the page to an offset from its top. */
export function Eth2Page({ scrollTo }: { scrollTo: (offset: number) => void }) {
  const [whatIs, setWhatIs] = useState(0);
  const [howTo, setHowTo] = useState(0);
  return (
    <View>
      <Header />
      <Benefits onExplore={() => scrollTo(howTo)} onAsk={() => scrollTo(whatIs)} />
      <WhatIs onLayout={(event) => setWhatIs(topOf(event))} />
      <Timeline />
      <StakingRate />
      <HowTo onLayout={(event) => setHowTo(topOf(event))} />
      <Questions />
    </View>
  );
}
