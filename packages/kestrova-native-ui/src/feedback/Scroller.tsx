import { useState, type ReactNode } from 'react';
import { ScrollView, type StyleProp, type ViewStyle } from 'react-native';

type ScrollerProps = { children: ReactNode; contentContainerStyle?: StyleProp<ViewStyle> };

/** As high as its content, and scrolls when there is less room: by keys too, once the Tab key has come to it. */
export function Scroller(props: ScrollerProps) {
  const [room, setRoom] = useState(0);
  const [height, setHeight] = useState(0);
  return (
    <ScrollView
      {...props}
      tabIndex={height > Math.ceil(room) ? 0 : undefined}
      keyboardShouldPersistTaps="handled"
      onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.height)}
      onContentSizeChange={(_width, contentHeight) => setHeight(Math.floor(contentHeight))}
      style={{ flexGrow: 0 }}
    />
  );
}
