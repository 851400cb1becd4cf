import { Text } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { useTranslate, type Values } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import type { TextKey } from '@/texts/texts';
import { RichText } from '../links/RichText';

export type Warning = {
  textKey: TextKey;
  /** What stands between `<0>` and `</0>` is bold, between `<1>` and `</1>` coloured. */
  values?: Values;
  /** The whole text leads to a web page. */
  link?: { title: string; url: string };
};

/** What to know before money moves, point by point. */
export const Warnings = ({ items }: { items: readonly Warning[] }) => (
  <View style={styles.list}>
    {items.map((warning) => (
      <View key={warning.textKey} style={styles.item}>
        <Text tone="strong">•</Text>
        <View style={styles.text}>
          <Point {...warning} />
        </View>
      </View>
    ))}
  </View>
);

function Point({ textKey, values, link }: Warning) {
  const t = useTranslate();
  if (link) {
    return (
      <Text
        role="link"
        tone="link"
        onPress={() => NavigationService.navigateWebView(link.title, link.url)}
      >
        {t(textKey, values)}
      </Text>
    );
  }
  return (
    <Text tone="strong">
      <RichText
        textKey={textKey}
        values={values}
        components={{ 0: <Text style={styles.bold} />, 1: <Text tone="accent" /> }}
      />
    </Text>
  );
}

const styles = StyleSheet.create({
  list: { gap: 12 },
  item: { flexDirection: 'row', gap: 8 },
  text: { flex: 1 },
  bold: { fontWeight: 'bold' },
});
