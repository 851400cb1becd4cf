import { Alert, formatTime, Text } from 'kestrova-native-ui';
import { useTranslate } from '@/services/i18n';

type SuspensionProps = { quote: string; other: string; retryTime: number };

/** Says that the market is closed to the member for now, and on demand why and until when. */
export function Suspension({ quote, other, retryTime }: SuspensionProps) {
  const t = useTranslate();
  const explain = () =>
    Alert.alert(
      t('trade:trade_suspended'),
      t('trade:trade_suspended_retry_time', {
        restrictMarket: quote,
        actionMarket: other,
        retryTime: formatTime(retryTime, 'YYYY-MM-DD HH:mm'),
      }),
    );
  return (
    <Text role="button" tone="accent" centred style={{ marginTop: 12 }} onPress={explain}>
      {t('trade:trade_suspended_know_more')}
    </Text>
  );
}
