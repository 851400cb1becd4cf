import {
  AnimatedNumber,
  BarCode,
  DashedLine,
  MAssetDashboard,
  QoxButton,
  QoxCurrencyText,
  QRCode,
} from 'kestrova-native-ui';
import { View } from 'react-native';
import { Held } from '../parts/Held';
import type { Section } from '../parts/section';

const SHARES = [
  { currency: 'BTC', proportion: 62.7, color: '#ee5457' },
  { currency: 'ETH', proportion: 20.2, color: '#f7b733' },
  { currency: 'USDT', proportion: 10.9, color: '#05bb85' },
  { currency: '', proportion: 6.2, color: '#9d9d9d' },
];

const TOTALS = { 'a total': '1234567', 'a small total': '0.5', 'a hidden total': '******' };

const WEIGHTS = ['400', '500', 'bold'] as const;

export const numbers: Section = {
  QoxCurrencyText: () => (
    <View style={{ gap: 8 }}>
      {WEIGHTS.map((fontWeight) => (
        <QoxCurrencyText key={fontWeight} withSymbol style={{ fontSize: 22, fontWeight }}>
          1234567.891
        </QoxCurrencyText>
      ))}
    </View>
  ),
  AnimatedNumber: (t) => (
    <Held start={3123456}>
      {(value, setValue) => (
        <View style={{ gap: 12 }}>
          <AnimatedNumber value={value} duration={0.4} style={{ fontSize: 22 }} />
          <QoxButton title={t('change')} onPress={() => setValue(value * 1.1)} />
        </View>
      )}
    </Held>
  ),
  ...Object.fromEntries(
    Object.entries(TOTALS).map(([name, total]): [string, Section[string]] => [
      `MAssetDashboard, ${name}`,
      (t) => (
        <MAssetDashboard
          title={t('asset:spot_balance')}
          total={total}
          precision={0}
          dollarSymbol="NT$"
          data={SHARES}
        />
      ),
    ]),
  ),
  QRCode: () => <QRCode value="bc1qar0srrr7xfkvy5l643lydnw9re59gtzzwf5mdq" size={200} />,
  'BarCode, CODE39': () => <BarCode format="CODE39" width={1} height={70} value="K3XPQ8Z1" />,
  'BarCode, CODE128': () => <BarCode height={70} value="1234567890" />,
  DashedLine: () => <DashedLine height={2} dashLength={8} dashGap={8} dashColor="#cfcfcf" />,
};
