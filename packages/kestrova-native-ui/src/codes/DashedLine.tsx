import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Drawing } from '../icons/Drawing';

type DashedLineProps = {
  height?: number;
  dashLength?: number;
  dashGap?: number;
  dashColor?: string;
};

const styles = StyleSheet.create({ line: { width: '100%', overflow: 'hidden' } });

export function DashedLine({
  height = 1,
  dashLength = 3,
  dashGap = 3,
  dashColor = '#000',
}: DashedLineProps) {
  const [width, setWidth] = useState(0);
  const step = dashLength + dashGap;
  const dash = `h${dashLength}v${height}h${-dashLength}zm${step} 0`;
  const d = `M0 0${dash.repeat(Math.ceil(width / step))}`;
  return (
    <View
      style={[styles.line, { height }]}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      {width > 0 && (
        <Drawing
          art={{ view: [width, height], outlines: [{ d, fill: dashColor }] }}
          width={width}
          height={height}
        />
      )}
    </View>
  );
}
