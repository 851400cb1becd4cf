import { useHeaderHeight } from '@react-navigation/elements';
import { useState, type ReactNode } from 'react';
import {
  Animated,
  Platform,
  StyleSheet,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type ScrollViewProps,
  type StyleProp,
  type TextStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTheme } from '../theme/theme';

type AnimatedHeaderScrollViewProps = ScrollViewProps & {
  headerTitle: string;
  headerTitleStyle?: StyleProp<TextStyle>;
  headerBackgroundColor?: string;
  /** Is drawn while the header is down. */
  whileDown?: ReactNode;
};

/** From here on more of the header is seen than of what it covers. */
const HALF_DOWN = 40;

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  title: { maxWidth: '75%', fontSize: 17, fontWeight: '600', color: 'white' },
});

/**
 * A scroll view for a screen whose own header is transparent: a header with a title comes down over the top while the
 * content scrolls up under it.
 */
export function AnimatedHeaderScrollView({
  headerTitle,
  headerTitleStyle,
  headerBackgroundColor,
  whileDown,
  ...props
}: AnimatedHeaderScrollViewProps) {
  const { palette } = useTheme();
  const { top } = useSafeAreaInsets();
  const height = useHeaderHeight();
  const [offset] = useState(() => new Animated.Value(0));
  const [isDown, setIsDown] = useState(false);
  const [onScroll] = useState(() =>
    Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], {
      useNativeDriver: Platform.OS !== 'web',
      listener: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
        setIsDown(nativeEvent.contentOffset.y > HALF_DOWN),
    }),
  );
  const follow = (outputRange: number[]) =>
    offset.interpolate({ inputRange: [0, height], outputRange, extrapolate: 'clamp' });
  return (
    <View style={styles.screen}>
      {isDown && whileDown}
      <Animated.ScrollView {...props} scrollEventThrottle={1} onScroll={onScroll} />
      <Animated.View
        style={[
          styles.header,
          { height, paddingTop: top, transform: [{ translateY: follow([-height, 0]) }] },
        ]}
      >
        <Animated.View
          style={[
            StyleSheet.absoluteFill,
            {
              backgroundColor: headerBackgroundColor ?? palette.primaryColor,
              opacity: follow([0.07, 1]),
            },
          ]}
        />
        <Animated.Text numberOfLines={1} style={[styles.title, headerTitleStyle]}>
          {headerTitle}
        </Animated.Text>
      </Animated.View>
    </View>
  );
}
