import { useTheme } from 'kestrova-native-ui';
import { StyleSheet, Text, View } from 'react-native';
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
  const { palette } = useTheme();
  if (paymentType !== PAYMENT_METHOD.ATM) {
    return <EmojiWarning emoji="💁" text={t('order:payment_notice_hilife')} />;
  }
  return TRANSFER_NOTICES.map((notice) => (
    <View key={notice} style={styles.notice}>
      <Text role="heading" style={[styles.title, { color: palette.highlightedTextColor }]}>
        {t(`order:${notice}_title`)}
      </Text>
      <Text style={[styles.content, { color: palette.textColor }]}>
        {t(`order:${notice}_content`)}
      </Text>
    </View>
  ));
}

const styles = StyleSheet.create({
  notice: { gap: 8 },
  title: { fontSize: 18, fontWeight: '500' },
  content: { fontSize: 15, lineHeight: 22 },
});
