import { BigNumber, Drawing, Text } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { Area } from './Area';
import { Indicator } from './Indicator';
import { layOut, type Margin, type TrendPoint } from './layout';
import { TimeAxis } from './TimeAxis';

const MARGIN: Margin = { top: 24, bottom: 54, left: 0, right: 0 };
const MARKER = 5.5;
const LABEL_WIDTH = 120;

type TrendChartProps = {
  data: TrendPoint[];
  width: number;
  height: number;
  strokeColor: string;
  fillColor?: string;
  strokeWidth?: number;
  margin?: Margin;
  /** Decimals of the labels. */
  precision?: number;
  minMaxPoint?: boolean;
  showTimeAxis?: boolean;
  fillArea?: boolean;
  dividerColor?: string;
  /** Called with the point under the finger or the pointer, and without one when it leaves. */
  onIndexChange?: (point?: TrendPoint) => void;
};

/** A line through prices, with its highest and lowest marked. */
export function TrendChart({
  data,
  width,
  height,
  strokeColor,
  fillColor = strokeColor,
  strokeWidth = 2,
  margin = MARGIN,
  precision = 0,
  minMaxPoint = true,
  showTimeAxis = true,
  fillArea = true,
  dividerColor,
  onIndexChange,
}: TrendChartProps) {
  const layout = layOut(data, { width, height, margin });
  if (!layout) return null;
  const { line, area, min, max } = layout;
  const stroke = { stroke: strokeColor, strokeWidth };
  const marks = minMaxPoint ? [max, min] : [];
  const outlines = [
    { d: line, ...stroke },
    ...marks.map(({ x, y }) => ({
      d: disc(x, y),
      fill: '#fff',
      stroke: strokeColor,
      strokeWidth: 2,
    })),
  ];
  return (
    <View style={{ width, height }}>
      {fillArea && <Area d={area} width={width} height={height} color={fillColor} />}
      <View style={StyleSheet.absoluteFill}>
        <Drawing art={{ view: [width, height], outlines }} width={width} height={height} />
      </View>
      {marks.map(({ x, y, value, anchor }, index) => (
        <Text
          key={index}
          size="tiny"
          style={[
            styles.label,
            { color: strokeColor, textAlign: ALIGN[anchor], left: x - SHIFT[anchor] },
            index === 0 ? { bottom: height - y + 6 } : { top: y + 6 },
          ]}
        >
          {new BigNumber(value).toFormat(precision)}
        </Text>
      ))}
      {showTimeAxis && <TimeAxis layout={layout} width={width} dividerColor={dividerColor} />}
      {onIndexChange && (
        <Indicator
          places={layout.places}
          color={fillColor}
          onSelect={(index) => onIndexChange(index === undefined ? undefined : data[index])}
        />
      )}
    </View>
  );
}

const disc = (x: number, y: number) =>
  `M${x - MARKER} ${y}a${MARKER} ${MARKER} 0 1 0 ${2 * MARKER} 0a${MARKER} ${MARKER} 0 1 0 ${-2 * MARKER} 0Z`;

const ALIGN = { start: 'left', middle: 'center', end: 'right' } as const;
const SHIFT = { start: 0, middle: LABEL_WIDTH / 2, end: LABEL_WIDTH };

const styles = StyleSheet.create({
  label: { position: 'absolute', width: LABEL_WIDTH },
});
