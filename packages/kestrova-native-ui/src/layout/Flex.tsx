import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

type Placement = {
  row?: boolean;
  around?: boolean;
  between?: boolean;
  evenly?: boolean;
  fill?: boolean;
  hStart?: boolean;
  hCenter?: boolean;
  hEnd?: boolean;
  vStart?: boolean;
  vCenter?: boolean;
  vEnd?: boolean;
};

type FlexLayoutProps = Placement & { children?: ReactNode; style?: StyleProp<ViewStyle> };

const fill = StyleSheet.create({ view: { flex: 1 } }).view;

const place = (start?: boolean, center?: boolean, end?: boolean) =>
  (end && 'flex-end') || (center && 'center') || (start && 'flex-start') || undefined;

/** Of flags that contradict each other, the more particular one wins: a side beats a distribution. */
function toStyle({ row, around, between, evenly, ...flags }: Placement): ViewStyle {
  const across = place(flags.hStart, flags.hCenter, flags.hEnd);
  const down = place(flags.vStart, flags.vCenter, flags.vEnd);
  const distribution =
    (evenly && 'space-evenly') ||
    (between && 'space-between') ||
    (around && 'space-around') ||
    'flex-start';
  return {
    flexDirection: row ? 'row' : 'column',
    justifyContent: (row ? across : down) ?? distribution,
    alignItems: (row ? down : across) ?? 'stretch',
  };
}

/** A view that is laid out by flags in place of flex styles. */
export function FlexLayout({ children, style, ...placement }: FlexLayoutProps) {
  return <View style={[placement.fill && fill, toStyle(placement), style]}>{children}</View>;
}

const SPACING = [
  'backgroundColor',
  'padding',
  'paddingVertical',
  'paddingHorizontal',
  'paddingTop',
  'paddingRight',
  'paddingBottom',
  'paddingLeft',
] as const;

type FlexProps = Placement & { children?: ReactNode } & Pick<ViewStyle, (typeof SPACING)[number]>;

/** `FlexLayout` with its inner spacing and its background as properties. */
export function Flex(props: FlexProps) {
  const spacing = Object.fromEntries(
    SPACING.filter((name) => props[name]).map((name) => [name, props[name]]),
  );
  return <FlexLayout {...props} style={spacing} />;
}

FlexLayout.Row = (props: FlexLayoutProps) => <FlexLayout {...props} row />;
Flex.Row = (props: FlexProps) => <Flex {...props} row />;
