import { Text } from 'kestrova-native-ui';
import { Image, StyleSheet, View } from 'react-native';
import chunghwa from '@/assets/images/img-bill-chunghwa.jpg';
import fareast from '@/assets/images/img-bill-fareast.jpg';
import taiwan from '@/assets/images/img-bill-taiwan.jpg';
import tstar from '@/assets/images/img-bill-tstar.jpg';
import { useTranslate } from '@/services/i18n';
import { Screen } from '@/widgets/page/Screen';

const PHONE_CARRIERS = [
  { name: 'secondary_id:carrier_1', image: chunghwa },
  { name: 'secondary_id:carrier_2', image: taiwan },
  { name: 'secondary_id:carrier_3', image: fareast },
  { name: 'secondary_id:carrier_4', image: tstar },
] as const;

const RATIO = 329 / 219;

/** What a phone bill has to show, carrier by carrier. */
export function PhoneBillSampleScreen() {
  const t = useTranslate();
  return (
    <Screen kind="form" style={styles.page}>
      <Text>
        {t('secondary_id:sample_desp_1')}
        <Text bold>{t('secondary_id:sample_desp_2')}</Text>
        {t('secondary_id:sample_desp_3')}
        <Text bold>{t('secondary_id:sample_desp_4')}</Text>
      </Text>
      {PHONE_CARRIERS.map(({ name, image }) => (
        <View key={name} style={styles.sample}>
          <Text size="heading">{t(name)}</Text>
          <Image source={image} alt={t(name)} resizeMode="contain" style={styles.bill} />
        </View>
      ))}
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { gap: 40 },
  sample: { gap: 16 },
  bill: { width: '100%', height: 'auto', aspectRatio: RATIO },
});
