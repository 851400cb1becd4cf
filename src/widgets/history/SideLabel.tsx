import { Label, themes } from 'kestrova-native-ui';
import { useTranslate } from '@/services/i18n';
import type { TextKey } from '@/texts/texts';

const { bullColor, bearColor } = themes.light.palette;

const SIDES = {
  buy: { word: 'history:label.buy', color: bullColor },
  sell: { word: 'history:label.sell', color: bearColor },
  receive: { word: 'history:label.receive', color: bullColor },
  send: { word: 'history:label.send', color: bearColor },
  withdraw: { word: 'history:label.withdraw', color: bearColor },
  yield: { word: 'yield:label', color: '#f6bb00' },
  pay: { word: 'zuvio:label.pay', color: '#f79e0d' },
  collect: { word: 'zuvio:label.collect', color: '#f79e0d' },
  stake: { word: 'stake:stake', color: '#4a90e2' },
} satisfies Record<string, { word: TextKey; color: string }>;

/** Which way something moved, or what was done with it. */
export type Side = keyof typeof SIDES;

type SideLabelProps = {
  side: Side;
  /** In place of the side's own word. */
  word?: string | false;
};

export function SideLabel({ side, word }: SideLabelProps) {
  const t = useTranslate();
  return <Label color={SIDES[side].color}>{word || t(SIDES[side].word)}</Label>;
}
