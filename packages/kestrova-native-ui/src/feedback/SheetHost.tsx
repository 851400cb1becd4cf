import {
  Animated,
  KeyboardAvoidingView,
  PanResponder,
  Platform,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IconButton } from '../controls/IconButton';
import { Text } from '../controls/Text';
import { Touchable } from '../controls/Touchable';
import { useResponsive } from '../layout/responsive';
import { useTranslate } from '../setup';
import { useTheme } from '../theme/theme';
import { Backdrop } from './Backdrop';
import { Scroller } from './Scroller';
import { sheets, type SheetProps } from './Sheet';
import { useModal } from './useModal';
import { slide, useSlide } from './useSlide';

/** Covered sheets lie beneath a question or the spinner. */
export const SheetHost = ({ isCovered }: { isCovered: boolean }) =>
  sheets
    .useShown()
    .map(({ id, ...sheet }, depth, { length }) => (
      <SheetCard
        key={id}
        {...sheet}
        isOnTop={!isCovered && depth === length - 1}
        onHidden={() => sheets.update((placed) => placed.filter((other) => other.id !== id))}
      />
    ));

const SWIPE = 60;

function SheetCard({
  isOpen,
  onClose,
  title,
  isList,
  children,
  isOnTop,
  onHidden,
}: SheetProps & { isOnTop: boolean; onHidden: () => void }) {
  const modal = useModal(onClose, { isOpen });
  const position = useSlide(isOpen, onHidden);
  const { isDesktop } = useResponsive();
  const { height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const { palette } = useTheme();
  const translate = useTranslate();

  const swipe = PanResponder.create({
    onMoveShouldSetPanResponder: (_event, { dy }) => !isDesktop && dy > 2,
    onPanResponderMove: (_event, { dy }) => position.setValue(1 - Math.max(dy, 0) / height),
    onPanResponderRelease: (_event, { dy }) =>
      dy > SWIPE ? onClose() : slide(position, true).start(),
    // The system takes a touch away, for a call or a gesture of its own.
    onPanResponderTerminate: () => slide(position, true).start(),
  });
  const slideUp = {
    transform: [
      { translateY: position.interpolate({ inputRange: [0, 1], outputRange: [height, 0] }) },
    ],
  };

  return (
    <View
      ref={modal}
      role="dialog"
      aria-modal={isOnTop && isOpen}
      aria-hidden={Platform.OS !== 'web' && !isOnTop}
      aria-label={title}
      tabIndex={-1}
      onAccessibilityEscape={onClose}
      style={[styles.cover, { pointerEvents: isOpen ? 'auto' : 'none' }]}
    >
      <Animated.View style={[StyleSheet.absoluteFill, styles.backdrop, { opacity: position }]}>
        <Backdrop onClose={onClose} />
      </Animated.View>
      <KeyboardAvoidingView
        behavior="padding"
        // The keyboard covers the room that the card leaves for the edge of the screen.
        keyboardVerticalOffset={-bottom}
        style={[styles.room, isDesktop && styles.centre]}
      >
        <Animated.View
          style={[
            styles.card,
            { maxHeight: height * 0.85 },
            isDesktop
              ? [styles.desktopCard, { opacity: position }]
              : [styles.phoneCard, { paddingBottom: bottom }, slideUp],
          ]}
        >
          <View {...swipe.panHandlers} style={[styles.header, isDesktop && styles.desktopHeader]}>
            {!!title && (
              <Text size="heading" centred style={styles.title}>
                {title}
              </Text>
            )}
            {isDesktop ? (
              <IconButton
                name="icon-evil-close"
                size={24}
                color={palette.textColor}
                aria-label={translate('common:close')}
                onPress={onClose}
                style={styles.cross}
              />
            ) : (
              <Touchable
                aria-label={translate('common:close')}
                onPress={onClose}
                style={styles.grip}
              >
                <View style={styles.handle} />
              </Touchable>
            )}
          </View>
          {isList ? children : <Scroller>{children}</Scroller>}
        </Animated.View>
      </KeyboardAvoidingView>
    </View>
  );
}

// A phone's browser would pull the whole page down with the sheet, and load it anew.
const ownSwipe = { touchAction: 'none' } as ViewStyle;

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, outlineStyle: 'solid', outlineWidth: 0 },
  room: { flex: 1, justifyContent: 'flex-end', pointerEvents: 'box-none' },
  centre: { justifyContent: 'center', alignItems: 'center' },
  backdrop: { backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  card: { flexShrink: 1, overflow: 'hidden', backgroundColor: 'white' },
  phoneCard: { borderTopLeftRadius: 12, borderTopRightRadius: 12 },
  desktopCard: { width: 480, borderRadius: 8 },
  header: {
    ...ownSwipe,
    minHeight: 24,
    alignItems: 'center',
    paddingHorizontal: 48,
    userSelect: 'none',
  },
  desktopHeader: { minHeight: 60 },
  title: { marginTop: 24, marginBottom: 12 },
  grip: { position: 'absolute', top: 0, paddingVertical: 8, paddingHorizontal: 24 },
  handle: { width: 36, height: 4, borderRadius: 2, backgroundColor: '#ccc' },
  cross: { position: 'absolute', top: 18, right: 18 },
});
