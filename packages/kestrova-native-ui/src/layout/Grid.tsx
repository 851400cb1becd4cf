import { Children, type ReactNode } from 'react';
import { View, type ColorValue, type StyleProp, type ViewStyle } from 'react-native';

type Cells = {
  children: ReactNode;
  spacing?: number;
  style?: StyleProp<ViewStyle>;
  backgroundColor?: ColorValue;
};

type Weights = { top?: number; right?: number; bottom?: number; left?: number };

/** Two cells that share a row (`left`, `right`) or a column (`top`, `bottom`) by weight. */
export function Grid({
  top = 0,
  right = 0,
  bottom = 0,
  left = 0,
  spacing = 0,
  children,
  style,
  backgroundColor,
}: Cells & Weights) {
  const cells = Children.toArray(children);
  const vertical = top > 0 && bottom > 0;
  const horizontal = left > 0 && right > 0;
  if (cells.length !== 2) throw new Error('expects only 2 children');
  if (vertical === horizontal) throw new Error('expects only veritcal or horizontal grid layout');
  const gap = vertical ? { marginBottom: spacing } : { marginRight: spacing };
  return (
    <View
      style={[{ backgroundColor }, style, { flex: 1, flexDirection: vertical ? 'column' : 'row' }]}
    >
      <View style={[{ flex: vertical ? top : left }, gap]}>{cells[0]}</View>
      <View style={{ flex: vertical ? bottom : right }}>{cells[1]}</View>
    </View>
  );
}

Grid.EqualWidth = (props: Cells) => <Grid {...props} left={1} right={1} />;
Grid.EqualHeight = (props: Cells) => <Grid {...props} top={1} bottom={1} />;
