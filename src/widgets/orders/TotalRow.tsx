import {
  AnimatedNumber,
  getFractionDigits,
  MComboRow,
  Separator,
  useTheme,
  type Amount,
} from 'kestrova-native-ui';
import { StyleSheet, Text } from 'react-native';
import { useTranslate } from '@/app/services/i18n';
import { FlashOnChangeText } from './FlashOnChangeText';

type TotalRowProps = {
  /** Without it there is no row. */
  total?: Amount;
  /** The label; "Total" when absent. */
  title?: string;
  /** For a total that follows a live price: the number moves to each new value and flashes. */
  showWithEasing?: boolean;
};

const linear = (time: number) => time;

/** The line and the highlighted row that close a summary. */
export function TotalRow({ total, title, showWithEasing = false }: TotalRowProps) {
  const t = useTranslate();
  const { palette } = useTheme();
  if (!total) return null;
  return (
    <>
      <Separator variant="narrow" />
      <MComboRow
        label={title ?? t('trade:total')}
        labelStyle={[styles.label, { color: palette.primaryColor }]}
        value={total.toStringWithUnit()}
        valueStyle={styles.value}
        valueView={showWithEasing ? <MovingTotal total={total} /> : undefined}
      />
    </>
  );
}

const MovingTotal = ({ total: { value, currency, precision } }: { total: Amount }) => (
  <Text style={styles.moving}>
    <FlashOnChangeText value={value}>
      <AnimatedNumber
        value={value}
        precision={Math.min(precision, getFractionDigits(value))}
        duration={0.4}
        easingFn={linear}
        style={styles.value}
      />
      {` ${currency}`}
    </FlashOnChangeText>
  </Text>
);

const styles = StyleSheet.create({
  label: { fontSize: 18, fontWeight: '500' },
  value: { fontSize: 19 },
  moving: { fontSize: 19, textAlign: 'right' },
});
