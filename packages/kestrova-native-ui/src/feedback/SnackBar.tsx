import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IconButton } from '../controls/IconButton';
import { Text } from '../controls/Text';
import { useResponsive } from '../layout/responsive';
import { useTranslate } from '../setup';
import { useTheme } from '../theme/theme';
import { singleton } from './singleton';
import { useSlide } from './useSlide';

const SHOWN_MS = { short: 2000, long: 3500, indefinite: undefined };

const COLORS = {
  info: 'infoColor',
  success: 'successColor',
  warning: 'warningColor',
  error: 'errorColor',
} as const;

export type SnackBarOptions = { status?: keyof typeof COLORS; length?: keyof typeof SHOWN_MS };

const NOTHING = { isShown: false, message: '', status: 'info' as keyof typeof COLORS, turn: 0 };

const bar = singleton(NOTHING);

let hiding: ReturnType<typeof setTimeout> | undefined;

/** The bar has one place: a new message takes it at once and stays for its own full time. */
export function showSnackBar(
  message: string,
  { status = 'info', length = 'long' }: SnackBarOptions = {},
) {
  clearTimeout(hiding);
  bar.update(({ turn }) => ({ isShown: true, message, status, turn: turn + 1 }));
  if (SHOWN_MS[length]) hiding = setTimeout(hideSnackBar, SHOWN_MS[length]);
}

export function hideSnackBar() {
  clearTimeout(hiding);
  bar.update((current) => ({ ...current, isShown: false }));
}

export function MSnackBar() {
  const { isShown, message, status, turn } = bar.useShown();
  const position = useSlide(isShown, () => bar.update(() => NOTHING));
  const { palette } = useTheme();
  const { isDesktop } = useResponsive();
  const { top } = useSafeAreaInsets();
  const translate = useTranslate();
  const [height, setHeight] = useState(top + ROW_HEIGHT);
  if (!message) return null;

  const translateY = position.interpolate({ inputRange: [0, 1], outputRange: [-height, 0] });
  return (
    <Animated.View
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={[
        styles.bar,
        {
          paddingTop: top,
          backgroundColor: palette[COLORS[status]],
          transform: [{ translateY }],
        },
      ]}
    >
      <View style={styles.row}>
        <Text
          // The same message once more is read aloud again.
          key={turn}
          role="alert"
          aria-live="polite"
          tone="light"
          centred={isDesktop}
          style={styles.text}
        >
          {message}
        </Text>
        {!isDesktop && (
          <IconButton
            name="icon-evil-close"
            size={22}
            color="white"
            aria-label={translate('common:close')}
            onPress={hideSnackBar}
          />
        )}
      </View>
    </Animated.View>
  );
}

const ROW_HEIGHT = 46;

const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, left: 0, right: 0 },
  row: {
    minHeight: ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingVertical: 8,
    paddingHorizontal: 20,
  },
  text: { flex: 1, fontSize: 14 },
});
