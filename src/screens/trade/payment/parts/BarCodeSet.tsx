import {
  BarCode,
  copyText,
  LoadingBarcode,
  showSnackBar,
  Text,
  useCountdown,
} from 'kestrova-native-ui';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { PAYMENT_METHOD } from '@/api/money/orders';
import { useTranslate } from '@/services/i18n';

/** The narrowest window in which the longest code keeps its white margins. */
const ROOMY = 384;

/** What a store's scanners read, and how wide its modules are drawn. */
const lookOf = (paymentType: string | null, window: number) =>
  paymentType === PAYMENT_METHOD.SEVEN_ELEVEN
    ? ({ format: 'CODE39', width: 1 } as const)
    : ({ format: 'CODE128', width: window < ROOMY ? 1.5 : 2 } as const);

/** The stores take a code for the rest of the minute in which it expires. */
const GRACE_MS = 59_000;

type BarCodeSetProps = {
  code1?: string | null;
  code2?: string | null;
  code3?: string | null;
  expireAt?: string | number | null;
  paymentType: string | null;
};

/** The three codes that a cashier scans, from top to bottom. */
export function BarCodeSet({ code1, code2, code3, expireAt, paymentType }: BarCodeSetProps) {
  const { isExpired } = useCountdown({ startTime: Number(expireAt ?? NaN), length: GRACE_MS });
  // Only here the codes run out before the order does.
  const isGone = isExpired && paymentType === PAYMENT_METHOD.SEVEN_ELEVEN;
  const look = lookOf(paymentType, useWindowDimensions().width);
  return (
    <View style={styles.codes}>
      <BarCodeItem value={code1} look={look} isGone={isGone} />
      <View>
        <BarCodeItem value={code2} look={look} isGone={isGone} large />
        {isGone && !!code2 && <ExpiredBarcodeMask />}
      </View>
      <BarCodeItem value={code3} look={look} isGone={isGone} />
    </View>
  );
}

type BarCodeItemProps = {
  value?: string | null;
  look: ReturnType<typeof lookOf>;
  isGone: boolean;
  large?: boolean;
};

function BarCodeItem({ value, look, isGone, large }: BarCodeItemProps) {
  const t = useTranslate();
  if (!value) return <LoadingBarcode large={large} />;
  const copy = async () => {
    if (await copyText(value)) showSnackBar(t('copied'), { status: 'success' });
  };
  return (
    <View style={[styles.code, isGone && styles.gone]}>
      <BarCode value={value} height={70} {...look} />
      <Pressable role="button" aria-label={`${t('copy')} ${value}`} onPress={() => void copy()}>
        <Text size="tiny" tone="strong" centred style={{ padding: 4 }}>
          {value}
        </Text>
      </Pressable>
    </View>
  );
}

const ExpiredBarcodeMask = () => (
  <View style={styles.mask}>
    <Text size="heading" centred>
      {useTranslate()('order:expired_barcode')}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  codes: { gap: 16, paddingTop: 16, paddingBottom: 8 },
  code: { alignItems: 'center' },
  gone: { opacity: 0.05 },
  mask: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 16,
    backgroundColor: 'rgba(238, 84, 87, 0.08)',
  },
});
