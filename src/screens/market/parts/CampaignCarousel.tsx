import { useQuery } from '@apollo/client/react';
import { DEVICE_LAYOUT, isMotionReduced, useTheme, WelcomeIllustration } from 'kestrova-native-ui';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  Platform,
  Pressable,
  ScrollView,
  StyleSheet,
  View,
  type ScrollViewInstance,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { onLanguageChanged } from '@/services/i18n';
import { GET_CAMPAIGNS } from '../operations';
import { CampaignBanner } from './CampaignBanner';

const NEXT_AFTER = 10_000;

const { width } = DEVICE_LAYOUT.window;
/** A page that is not as wide keeps its margins. */
const fullWidth = Math.min(960, width - 48);

const SIZES = {
  mini: { width, height: width * 0.512 },
  full: { width: fullWidth, height: fullWidth * 0.225 },
};

/** The running campaigns, sliding by themselves. */
export function CampaignCarousel({ isMini = false }: { isMini?: boolean }) {
  const size = isMini ? SIZES.mini : SIZES.full;
  const { palette } = useTheme();
  const { top } = useSafeAreaInsets();
  const { data, loading, refetch } = useQuery(GET_CAMPAIGNS);
  const campaigns = data?.campaigns ?? [];
  const strip = useRef<ScrollViewInstance>(null);
  const [shown, setShown] = useState(0);

  // Campaigns come in the language of the request.
  useEffect(() => onLanguageChanged(() => void refetch()), [refetch]);

  const show = (index: number) =>
    strip.current?.scrollTo({ x: index * size.width, animated: !isMotionReduced() });
  const showNext = useEffectEvent(() => {
    if (!isMotionReduced()) show((shown + 1) % campaigns.length);
  });
  useEffect(() => {
    if (campaigns.length < 2) return;
    const timer = setInterval(showNext, NEXT_AFTER);
    return () => clearInterval(timer);
  }, [campaigns.length, shown]);

  // Android's status bar keeps a colour of its own above the pictures.
  const underStatusBar = { paddingTop: top, backgroundColor: palette.primaryColor };
  const frame = [styles.frame, Platform.OS === 'android' && underStatusBar];
  if (campaigns.length === 0) {
    return (
      <View style={frame}>
        <View style={[size, isMini && loading && { backgroundColor: palette.primaryColor }]}>
          {isMini && !loading && <WelcomeIllustration {...size} />}
        </View>
      </View>
    );
  }
  return (
    <View style={[frame, { width: size.width }]}>
      <ScrollView
        ref={strip}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEnabled={Platform.OS !== 'web'}
        style={size}
        scrollEventThrottle={100}
        // Besides fingers and the clock, a browser moves it: to the banner that the keyboard reaches.
        onScroll={({ nativeEvent }) =>
          setShown(Math.round(nativeEvent.contentOffset.x / size.width))
        }
      >
        {campaigns.map((item, index) => (
          <CampaignBanner key={index} item={item} isMini={isMini} size={size} />
        ))}
      </ScrollView>
      <View style={isMini ? styles.miniDots : styles.dots}>
        {campaigns.map(({ name }, index) =>
          isMini ? (
            <View key={index} style={[styles.miniDot, index !== shown && styles.hiddenMiniDot]} />
          ) : (
            <Pressable
              key={index}
              role="button"
              aria-label={name ?? undefined}
              hitSlop={6}
              style={[styles.dot, index !== shown && styles.hiddenDot]}
              onPress={() => show(index)}
            />
          ),
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { alignSelf: 'center', overflow: 'hidden' },
  miniDots: { position: 'absolute', right: 16, bottom: 32, flexDirection: 'row' },
  miniDot: { width: 9, height: 3, marginHorizontal: 2, backgroundColor: 'white' },
  hiddenMiniDot: { opacity: 0.4 },
  dots: { flexDirection: 'row', justifyContent: 'center', gap: 8, paddingVertical: 12 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: 'rgb(221, 76, 74)' },
  hiddenDot: { backgroundColor: 'rgb(220, 220, 220)' },
});
