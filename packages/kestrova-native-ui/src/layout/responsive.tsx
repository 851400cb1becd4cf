import type { ReactNode } from 'react';
import {
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
  type ScrollViewProps,
  type StyleProp,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { MAX_WIDTH } from './width';

const styles = StyleSheet.create({
  fill: { flex: 1 },
  desktop: { width: MAX_WIDTH, marginHorizontal: 'auto' },
});

/** The live layout: it follows a window that is resized. */
export function useResponsive() {
  const isMobile = useWindowDimensions().width <= MAX_WIDTH;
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

type ResponsiveScrollViewProps = ScrollViewProps & {
  fill?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
};

export function ResponsiveScrollView({
  fill,
  contentContainerStyle,
  ...props
}: ResponsiveScrollViewProps) {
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
