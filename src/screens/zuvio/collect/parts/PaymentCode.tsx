import { QRCode, SvgIcon } from 'kestrova-native-ui';
import { Pressable, StyleSheet, View } from 'react-native';
import { useTranslate } from '@/services/i18n';
import { toPaymentCode } from '@/widgets/zuvio/paymentCode';

type PaymentCodeProps = { id: string; isExpired: boolean; onRenew: () => void };

/** The code of a payment request. One that can't be paid any more is faint, and a press gets another one. */
export function PaymentCode({ id, isExpired, onRenew }: PaymentCodeProps) {
  const t = useTranslate();
  const code = (
    <View style={isExpired && styles.faint}>
      <QRCode value={toPaymentCode(id)} size={184} />
    </View>
  );
  if (!isExpired) return <View style={styles.square}>{code}</View>;
  return (
    <Pressable role="button" aria-label={t('refresh')} style={styles.square} onPress={onRenew}>
      {code}
      <View style={[StyleSheet.absoluteFill, styles.sign]}>
        <SvgIcon name="icon-evil-refresh" size={56} color="#EE5457" />
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  square: { padding: 8, backgroundColor: 'white' },
  faint: { opacity: 0.08 },
  sign: { alignItems: 'center', justifyContent: 'center' },
});
