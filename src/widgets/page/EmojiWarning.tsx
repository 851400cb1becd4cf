import { Text } from 'kestrova-native-ui';
import { StyleSheet, View, type ColorValue } from 'react-native';

type EmojiWarningProps = { emoji: string; text: string; backgroundColor?: ColorValue };

/** A note with a large emoji in front of it. */
export const EmojiWarning = ({ emoji, text, backgroundColor }: EmojiWarningProps) => (
  <View style={[styles.note, { backgroundColor }]}>
    <Text style={styles.emoji}>{emoji}</Text>
    <Text tone="strong" style={styles.text}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  note: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 16, borderRadius: 4 },
  emoji: { fontSize: 24 },
  text: { flexShrink: 1 },
});
