import { getFractionDigits, MComboRow, Separator, useTheme, type Amount } from 'kestrova-native-ui';
import { StyleSheet } from 'react-native';
import { useTranslate } from '@/services/i18n';
import { MovingFigure } from './MovingFigure';

type TotalRowProps = {
  /** Without it there is no row. */
  total?: Amount;
  /** The label; "Total" when absent. */
  title?: string;
  /** For a total that follows a live price: the number moves to each new value and flashes. */
  showWithEasing?: boolean;
};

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
        valueView={
          showWithEasing ? (
            <MovingFigure
              value={total.value}
              precision={Math.min(total.precision, getFractionDigits(total.value))}
              after={` ${total.currency}`}
              size={SIZE}
            />
          ) : undefined
        }
      />
    </>
  );
}

/** Of the total in points. */
const SIZE = 19;

const styles = StyleSheet.create({
  label: { fontSize: 18, fontWeight: '500' },
  value: { fontSize: SIZE },
});
