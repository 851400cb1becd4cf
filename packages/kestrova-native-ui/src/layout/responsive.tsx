import { useSyncExternalStore, type ReactNode } from 'react';
import {
  Dimensions,
  ScrollView,
  StyleSheet,
  View,
  type ScrollViewProps,
  type ViewProps,
} from 'react-native';
import { MAX_WIDTH } from './width';

const styles = StyleSheet.create({
  fill: { flex: 1 },
  desktop: { width: MAX_WIDTH, marginHorizontal: 'auto' },
});

function subscribe(listener: () => void) {
  const subscription = Dimensions.addEventListener('change', listener);
  return () => subscription.remove();
}

const isNarrow = () => Dimensions.get('window').width <= MAX_WIDTH;

/** The live layout. Only a window that crosses the limit draws the caller again, not every step of its resizing. */
export function useResponsive() {
  const isMobile = useSyncExternalStore(subscribe, isNarrow);
  return { isMobile, isDesktop: !isMobile };
}

type LayoutProps = { children: ReactNode | ((shown: boolean) => ReactNode) };

const shownIf = (shown: boolean, children: LayoutProps['children']) =>
  typeof children === 'function' ? children(shown) : shown && children;

export const Desktop = ({ children }: LayoutProps) => shownIf(useResponsive().isDesktop, children);

export const Mobile = ({ children }: LayoutProps) => shownIf(useResponsive().isMobile, children);

export function ResponsiveView({ fill, style, ...props }: ViewProps & { fill?: boolean }) {
  const { isDesktop } = useResponsive();
  return <View {...props} style={[fill && styles.fill, isDesktop && styles.desktop, style]} />;
}

export function ResponsiveScrollView({
  fill,
  contentContainerStyle,
  ...props
}: ScrollViewProps & { fill?: boolean }) {
  const { isDesktop } = useResponsive();
  return (
    <ScrollView
      {...props}
      contentContainerStyle={[
        fill && styles.fill,
        isDesktop && styles.desktop,
        contentContainerStyle,
      ]}
    />
  );
}
