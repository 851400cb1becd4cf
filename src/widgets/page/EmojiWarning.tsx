import { useTheme } from 'kestrova-native-ui';
import { StyleSheet, Text, View, type ColorValue } from 'react-native';

type EmojiWarningProps = { emoji: string; text: string; backgroundColor?: ColorValue };

/** A note with a large emoji in front of it. */
export function EmojiWarning({ emoji, text, backgroundColor }: EmojiWarningProps) {
  const { palette } = useTheme();
  return (
    <View style={[styles.note, { backgroundColor }]}>
      <Text style={styles.emoji}>{emoji}</Text>
      <Text style={[styles.text, { color: palette.highlightedTextColor }]}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  note: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 16, borderRadius: 4 },
  emoji: { fontSize: 24 },
  text: { flexShrink: 1, fontSize: 15, lineHeight: 20 },
});
