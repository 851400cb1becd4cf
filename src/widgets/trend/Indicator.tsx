import { useState } from 'react';
import { StyleSheet, View, type GestureResponderEvent, type PointerEvent } from 'react-native';
import { nearest } from './layout';

type IndicatorProps = {
  places: { x: number; y: number }[];
  color: string;
  onSelect: (index?: number) => void;
};

const DOT = 5;

/** Follows a finger, or a mouse without a press, along the chart. */
export function Indicator({ places, color, onSelect }: IndicatorProps) {
  const [selected, setSelected] = useState<number>();

  function select(index?: number) {
    if (index === selected) return;
    setSelected(index);
    onSelect(index);
  }
  const touch = ({ nativeEvent }: GestureResponderEvent) =>
    select(nearest(places, nativeEvent.locationX));
  // After a tap a browser also tells of a mouse that moved there, but of no such pointer.
  const hover = ({ nativeEvent }: PointerEvent) => {
    if (nativeEvent.pointerType === 'mouse') select(nearest(places, nativeEvent.offsetX));
  };
  // A browser that might scroll says that the finger has left, and goes on telling where it touches.
  const leave = ({ nativeEvent }: PointerEvent) => {
    if (nativeEvent.pointerType === 'mouse') select();
  };

  const place = selected === undefined ? undefined : places[selected];
  return (
    <View
      style={StyleSheet.absoluteFill}
      onStartShouldSetResponder={() => true}
      onResponderGrant={touch}
      onResponderMove={touch}
      onResponderRelease={() => select()}
      onResponderTerminate={() => select()}
      onPointerMove={hover}
      onPointerLeave={leave}
    >
      {place && (
        <View style={StyleSheet.absoluteFill} pointerEvents="none">
          <View style={[styles.line, { left: place.x, backgroundColor: color }]} />
          <View
            style={[
              styles.dot,
              { left: place.x - DOT, top: place.y - DOT, backgroundColor: color },
            ]}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { position: 'absolute', top: 0, bottom: 30, width: 1, opacity: 0.5 },
  dot: { position: 'absolute', width: 2 * DOT, height: 2 * DOT, borderRadius: DOT },
});
