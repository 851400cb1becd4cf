import { HeaderHeightContext } from '@react-navigation/elements';
import {
  HeaderCloseButton,
  ResponsiveHeader,
  ResponsiveScrollView,
  ResponsiveView,
  useTheme,
} from 'kestrova-native-ui';
import { use, type ComponentProps, type ReactNode } from 'react';
import {
  KeyboardAvoidingView,
  Platform,
  StyleSheet,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useRowHeader } from './title';

type ScreenProps = {
  /**
   * A `page` scrolls on the app's grey ground, a `form` on white in a narrow column with room between its fields. A
   * `list` fills the screen with something that scrolls by itself.
   */
  kind?: 'page' | 'form' | 'list';
  /** What the header shows beside the title of the route's row, which it may replace. */
  header?: ComponentProps<typeof ResponsiveHeader>;
  /** Stays at the bottom, above the keyboard: what the screen is for. */
  foot?: ReactNode;
  /** Of the content. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

const CROSS = { headerLeft: () => <HeaderCloseButton /> };

/** The frame of nearly every screen: header, ground, scrolling, the column of a wide page, insets and keyboard. */
export function Screen({ kind = 'page', header, foot, style, children }: ScreenProps) {
  const { title, close } = useRowHeader();
  const { palette, styles: shared } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const headerHeight = use(HeaderHeightContext) ?? 0;
  const content = [styles[kind], { paddingBottom: foot ? 16 : bottom + 16 }, style];
  return (
    <KeyboardAvoidingView
      behavior="padding"
      // What scrolls makes room by itself on an iPhone, and a foot doesn't scroll.
      enabled={Platform.OS === 'android' || Boolean(foot)}
      // Begins below the header. A foot ends with room for the edge of the screen, which the keyboard covers.
      keyboardVerticalOffset={headerHeight - (foot ? bottom : 0)}
      style={[shared.container, kind === 'form' && { backgroundColor: palette.secondaryBgColor }]}
    >
      <ResponsiveHeader title={title} {...(close && CROSS)} {...header} />
      {kind === 'list' ? (
        <View style={[shared.fill, style]}>{children}</View>
      ) : (
        <ResponsiveScrollView
          automaticallyAdjustKeyboardInsets={!foot}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={content}
        >
          {children}
        </ResponsiveScrollView>
      )}
      {foot && (
        <View style={[styles.foot, { paddingBottom: bottom }]}>
          <ResponsiveView style={[styles.footContent, kind === 'form' && styles.formFoot]}>
            {foot}
          </ResponsiveView>
        </View>
      )}
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, gap: 16, padding: 16 },
  form: {
    flexGrow: 1,
    width: '100%',
    maxWidth: 468,
    marginHorizontal: 'auto',
    gap: 24,
    padding: 24,
  },
  list: {},
  foot: { backgroundColor: 'white', boxShadow: '0 -1px 4px rgba(0, 0, 0, 0.1)' },
  footContent: { gap: 12, padding: 16, paddingTop: 12 },
  // On a wide page the button is as wide as the fields above it.
  formFoot: { width: '100%', maxWidth: 452, marginHorizontal: 'auto' },
});
