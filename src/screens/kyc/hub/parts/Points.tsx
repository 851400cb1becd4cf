import { Text } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import type { TextKey } from '@/texts/texts';
import { RichText } from '@/widgets/links/RichText';

/** Numbered lines; what a text has between `<0>` and `</0>` stands out. */
export const Points = ({ texts }: { texts: TextKey[] }) => (
  <View style={styles.list}>
    {texts.map((textKey, index) => (
      <View key={textKey} style={styles.point}>
        <Text tone="strong">{index + 1}.</Text>
        <RichText
          tone="strong"
          textKey={textKey}
          components={{ 0: <Text tone="accent" bold /> }}
          style={styles.text}
        />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  list: { gap: 8 },
  point: { flexDirection: 'row', gap: 8 },
  text: { flex: 1 },
});
