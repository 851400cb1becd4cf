import { MLoadingSpinner, QRCode, Text } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/services/i18n';
import { SUSPENDED } from '../operations';

type CodeBlockProps = {
  value: string;
  /** Stands before the value. */
  caption?: string;
};

/** An address to scan, with the same text to read beneath it. */
export function CodeBlock({ value, caption }: CodeBlockProps) {
  const t = useTranslate();
  return (
    <View style={styles.block}>
      {value === SUSPENDED ? (
        <Text size="heading" centred>
          {t('error:deposit_suspended')}
        </Text>
      ) : value ? (
        <>
          <QRCode value={value} size={200} />
          <Text centred style={styles.text}>
            {caption}
            <Text tone="strong" selectable>
              {value}
            </Text>
          </Text>
        </>
      ) : (
        <MLoadingSpinner />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // An address has no place to break at, and would go beyond the edges.
  text: { alignSelf: 'stretch' },
  block: {
    minHeight: 296,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    paddingVertical: 24,
    paddingHorizontal: 16,
  },
});
