import { View, type ColorValue } from 'react-native';

type TriangleProps = {
  direction?: 'up' | 'down';
  height?: number;
  width?: number;
  color?: ColorValue;
  opacity?: number;
};

export function Triangle({
  direction = 'up',
  height = 3,
  width = 6,
  color = '#000',
  opacity = 1,
}: TriangleProps) {
  const base =
    direction === 'down'
      ? { borderTopWidth: height, borderTopColor: color }
      : { borderBottomWidth: height, borderBottomColor: color };
  const side = { borderLeftWidth: width / 2, borderRightWidth: width / 2 };
  return (
    <View
      style={[
        { width: 0, height: 0, borderColor: 'transparent', borderStyle: 'solid', opacity },
        side,
        base,
      ]}
    />
  );
}
