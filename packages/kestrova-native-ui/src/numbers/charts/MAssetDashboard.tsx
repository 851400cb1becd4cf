import { StyleSheet, Text, View } from 'react-native';
import { Drawing } from '../../icons/Drawing';
import { useResponsive } from '../../layout/responsive';
import { useTranslate } from '../../setup';
import { useTheme } from '../../theme/theme';
import { numberFont } from '../font';
import { donut, type Slice } from './donut';
import { totalText } from './totalText';

/** A share of the total in percent; the one without a currency stands for all others. */
type AssetShare = Slice & { currency: string };

type MAssetDashboardProps = {
  title: string;
  /** A number, or what stands for it while it loads or is hidden. */
  total: string;
  precision: number;
  dollarSymbol: string;
  /** Up to four shares; none while there is nothing to divide. */
  data: AssetShare[];
};

const SIDE = 220;

/** Outer and inner radius of the slices and of the ring behind them. */
const RADII = {
  mobile: { slices: [88, 71.5], ring: [99, 91.3] },
  desktop: { slices: [99, 82.5], ring: [110, 102.3] },
} as const;

const styles = StyleSheet.create({
  dashboard: {
    flexDirection: 'row',
    alignSelf: 'center',
    width: '100%',
    maxWidth: 400,
    height: SIDE,
  },
  chart: { alignItems: 'center' },
  // Both sides are as wide, also while one has no labels: the total stays in the middle of the ring.
  labels: { width: 68, justifyContent: 'space-around' },
  center: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16 },
  symbol: { fontSize: 15 },
  total: { fontSize: 20 },
  title: { fontSize: 13, fontWeight: '600' },
  share: { flexDirection: 'row', minHeight: 40 },
  dot: { width: 8, height: 8, borderRadius: 4, marginTop: 8, marginRight: 6 },
  percent: { fontSize: 18, fontWeight: '500' },
  small: { fontSize: 12, fontWeight: '400' },
});

function Share({ currency, proportion, color }: AssetShare) {
  const translate = useTranslate();
  const text = { color: useTheme().palette.highlightedTextColor };
  return (
    <View style={styles.share}>
      <View style={[styles.dot, { backgroundColor: color }]} />
      <View>
        <Text allowFontScaling={false} style={[styles.percent, text]}>
          {Math.trunc(proportion)}
          <Text style={styles.small}>%</Text>
        </Text>
        <Text style={[styles.small, text]}>{currency || translate('common:others')}</Text>
      </View>
    </View>
  );
}

/** A total in a ring of its largest shares, with their percentages at the corners, clockwise from the top right. */
export function MAssetDashboard({
  title,
  total,
  precision,
  dollarSymbol,
  data,
}: MAssetDashboardProps) {
  const { palette } = useTheme();
  const translate = useTranslate();
  const { slices, ring } = RADII[useResponsive().isMobile ? 'mobile' : 'desktop'];
  const units = ['K', 'M', 'B', 'T'].map((unit) => translate(`asset:unit.${unit}`));
  const outlines = [
    ...donut([{ proportion: 1, color: palette.primaryBgColor }], SIDE / 2, ring),
    ...donut(data, SIDE / 2, slices),
  ];
  const corners = (places: number[]) => (
    <View style={styles.labels}>
      {places.map((place) => data[place] && <Share key={place} {...data[place]} />)}
    </View>
  );
  const color = { color: palette.highlightedTextColor };
  return (
    <View style={styles.dashboard}>
      <View style={[StyleSheet.absoluteFill, styles.chart]}>
        <Drawing art={{ view: [SIDE, SIDE], outlines }} width={SIDE} height={SIDE} />
      </View>
      {corners([3, 2])}
      <View style={styles.center}>
        <Text allowFontScaling={false} style={[styles.symbol, color]}>
          {dollarSymbol}
        </Text>
        <Text allowFontScaling={false} style={[styles.total, color, numberFont(500)]}>
          {totalText(total, precision, units)}
        </Text>
        <Text allowFontScaling={false} style={[styles.title, color]}>
          {title}
        </Text>
      </View>
      {corners([0, 1])}
    </View>
  );
}
