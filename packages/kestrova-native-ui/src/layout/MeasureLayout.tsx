import { useState, type ReactNode } from 'react';
import { View } from 'react-native';

type Measured = { width: number; height: number };

/** Fills its parent and draws its content for the size that this gives it; 0 by 0 before the first layout. */
export function MeasureLayout({ children }: { children: (size: Measured) => ReactNode }) {
  const [size, setSize] = useState<Measured>({ width: 0, height: 0 });
  return (
    <View
      style={{ flex: 1 }}
      onLayout={({ nativeEvent: { layout } }) =>
        setSize({ width: layout.width, height: layout.height })
      }
    >
      {children(size)}
    </View>
  );
}
