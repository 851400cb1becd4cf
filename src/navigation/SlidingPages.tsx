import { isMotionReduced } from 'kestrova-native-ui';
import { useEffect, useRef, useState, type ReactNode } from 'react';
import { ScrollView, useWindowDimensions, View, type ScrollViewInstance } from 'react-native';

type SlidingPagesProps = {
  /** One for each tab; nothing for one that was never shown. */
  pages: { key: string; page: ReactNode }[];
  chosen: number;
  canSlide: boolean;
  /** A swipe begins, and will show the page beside the chosen one. */
  onTouch: () => void;
  onChoose: (index: number) => void;
};

/** The pages of tabs, side by side, to swipe between. */
export function SlidingPages({ pages, chosen, canSlide, onTouch, onChoose }: SlidingPagesProps) {
  const { width } = useWindowDimensions();
  const strip = useRef<ScrollViewInstance>(null);
  const [start] = useState({ x: chosen * width, y: 0 });
  useEffect(() => {
    strip.current?.scrollTo({ x: chosen * width, animated: !isMotionReduced() });
  }, [chosen, width]);
  return (
    <ScrollView
      ref={strip}
      horizontal
      pagingEnabled
      bounces={false}
      scrollEnabled={canSlide}
      showsHorizontalScrollIndicator={false}
      contentOffset={start}
      onScrollBeginDrag={onTouch}
      onMomentumScrollEnd={({ nativeEvent }) =>
        onChoose(Math.round(nativeEvent.contentOffset.x / width))
      }
    >
      {pages.map(({ key, page }, index) => (
        <View key={key} aria-hidden={index !== chosen} style={{ width }}>
          {page}
        </View>
      ))}
    </ScrollView>
  );
}
