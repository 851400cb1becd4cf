import { Text } from 'kestrova-native-ui';
import { View } from 'react-native';
import type { Section } from '../parts/section';

const SIZES = ['title', 'heading', 'figure', 'body', 'small', 'tiny'] as const;

const TONES = ['plain', 'strong', 'quiet', 'accent', 'link', 'success', 'error'] as const;

export const texts: Section = {
  'Text, by size': (t) => (
    <View style={{ gap: 8 }}>
      {SIZES.map((size) => (
        <Text key={size} size={size}>{`${size}: ${t('trade:header_subtitle')}`}</Text>
      ))}
    </View>
  ),
  'Text, by tone': (t) => (
    <View style={{ gap: 8 }}>
      {TONES.map((tone) => (
        <Text key={tone} tone={tone}>{`${tone}: ${t('trade:header_subtitle')}`}</Text>
      ))}
    </View>
  ),
  'Text, one in another': (t) => (
    <Text size="small">
      {t('trade:market_price_footnote')}{' '}
      <Text tone="link" role="link" onPress={() => {}}>
        {t('footer:faq')}
      </Text>{' '}
      <Text tone="strong" bold>
        1,500,000 TWD
      </Text>
    </Text>
  ),
};
