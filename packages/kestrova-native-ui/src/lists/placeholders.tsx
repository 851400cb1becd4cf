import { StyleSheet, Text, View, type DimensionValue, type ViewStyle } from 'react-native';
import { Separator } from '../controls/Separator';
import { useTheme } from '../theme/theme';
import { ContentLoader } from './ContentLoader';

const bar = (left: DimensionValue, top: number, width: DimensionValue, height = 14): ViewStyle => ({
  left,
  top,
  width,
  height,
});

const centred = (top: number, width: number, height: number): ViewStyle => ({
  ...bar('50%', top, width, height),
  marginLeft: -width / 2,
});

/** The icon and the name of a row, and its figures: two lines in each of the columns that begin at `columns`. */
const balance = (...columns: number[]) => [
  { ...bar(6, 12, 26, 26), borderRadius: 13 },
  bar(40, 18, 50),
  ...columns.flatMap((left) => [bar(left, 5, 130), bar(left, 30, 130)]),
];

const RECEIPT_ROWS: [label: DimensionValue, value: DimensionValue][] = [
  ['40%', '30%'],
  ['30%', '35%'],
  ['25%', '25%'],
  ['25%', '45%'],
  ['35%', '40%'],
];

const SHAPES = {
  card: [bar(0, 13, '100%'), bar(0, 43, '100%'), bar(0, 73, '40%')],
  listItem: balance(100, 250),
  desktopListItem: [...balance(120, 270), bar(440, 18, 90), bar(570, 18, 200)],
  barcode: [centred(15, 250, 60), centred(85, 130, 15)],
  largeBarcode: [centred(15, 300, 60), centred(85, 180, 15)],
  countdown: [bar('20%', 16, '60%', 15)],
  receipt: [
    bar(0, 8, '20%', 15),
    ...RECEIPT_ROWS.flatMap(([label, value], row) => [
      bar(0, 40 + 27 * row, label, 15),
      { ...bar('auto', 40 + 27 * row, value, 15), right: 0 },
    ]),
  ],
  total: [bar(0, 8, '25%', 15), bar('70%', 8, '30%', 15)],
};

const styles = StyleSheet.create({ countdown: { fontSize: 56, textAlign: 'center' } });

export const LoadingCard = ({ isMini }: { isMini?: boolean }) => (
  <ContentLoader height={isMini ? 80 : 100} shapes={SHAPES.card.slice(0, isMini ? 2 : 3)} />
);

export const LoadingListItem = () => <ContentLoader height={50} shapes={SHAPES.listItem} />;

export const LoadingDesktopListItem = () => (
  <ContentLoader height={50} shapes={SHAPES.desktopListItem} />
);

export const LoadingBarcode = ({ large }: { large?: boolean }) => (
  <ContentLoader height={100} shapes={large ? SHAPES.largeBarcode : SHAPES.barcode} />
);

export const LoadingLine = ({ width }: { width: number }) => (
  <ContentLoader width={width} height={20} shapes={[bar(0, 0, '100%', 20)]} />
);

export const LoadingList = () => (
  <View>
    <Separator />
    <ContentLoader height={170} shapes={SHAPES.receipt} />
    <Separator />
    <ContentLoader height={56} shapes={SHAPES.total} />
  </View>
);

export const LoadingListWithCountdown = () => (
  <View>
    <Text style={[styles.countdown, { color: useTheme().palette.primaryColor }]}>--:--</Text>
    <ContentLoader height={40} shapes={SHAPES.countdown} />
    <LoadingList />
  </View>
);
