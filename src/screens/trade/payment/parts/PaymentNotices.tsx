import { Text } from 'kestrova-native-ui';
import { View } from 'react-native';
import { PAYMENT_METHOD } from '@/api/money/orders';
import { useTranslate } from '@/services/i18n';
import { EmojiWarning } from '@/widgets/page/EmojiWarning';

const TRANSFER_NOTICES = [
  'payment_info_atm',
  'payment_increase_limit',
  'payment_do_not_split',
] as const;

/** What members who pay this way tend to get wrong, or to ask. */
export function PaymentNotices({ paymentType }: { paymentType: string | null }) {
  const t = useTranslate();
  if (paymentType !== PAYMENT_METHOD.ATM) {
    return <EmojiWarning emoji="💁" text={t('order:payment_notice_hilife')} />;
  }
  return TRANSFER_NOTICES.map((notice) => (
    <View key={notice} style={{ gap: 8 }}>
      <Text size="heading">{t(`order:${notice}_title`)}</Text>
      <Text>{t(`order:${notice}_content`)}</Text>
    </View>
  ));
}
