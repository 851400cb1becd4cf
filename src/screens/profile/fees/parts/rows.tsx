import { CryptoIcon, Text, useTheme } from 'kestrova-native-ui';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/services/i18n';
import type { TextKey } from '@/texts/texts';
import { RichText } from '@/widgets/links/RichText';

export type Entry = { currency: string | null };

export type Column<Limit> = {
  /** What is tagged in it stands out, in the colour of the side. */
  title: TextKey;
  side?: 'buyColor' | 'sellColor';
  /** One value, or one for each of the coin's networks. */
  valuesOf: (limit: Limit) => readonly ReactNode[];
  isWide?: boolean;
};

function Title<Limit>({ title, side }: Column<Limit>) {
  const { palette } = useTheme();
  const span = <Text style={side && { color: palette[side] }} />;
  return <RichText size="small" textKey={title} components={{ 0: span }} />;
}

export const TableHead = <Limit,>({ columns }: { columns: readonly Column<Limit>[] }) => (
  <View style={[styles.row, styles.titles, { backgroundColor: useTheme().palette.primaryBgColor }]}>
    <View style={styles.coinCell}>
      <Text size="small">{useTranslate()('fees:coin')}</Text>
    </View>
    {columns.map((column) => (
      <View key={column.title} style={[styles.cell, column.isWide && styles.wideCell]}>
        <Title {...column} />
      </View>
    ))}
  </View>
);

const Coin = ({ currency }: Entry) => (
  <View style={styles.coin}>
    <CryptoIcon name={(currency ?? '').toLowerCase()} size="XS" />
    <Text tone="strong" bold>
      {currency}
    </Text>
  </View>
);

type RowProps<Limit extends Entry> = { limit: Limit; columns: readonly Column<Limit>[] };

export const TableRow = <Limit extends Entry>({ limit, columns }: RowProps<Limit>) => (
  <View style={[styles.row, styles.values]}>
    <View style={styles.coinCell}>
      <Coin currency={limit.currency} />
    </View>
    {columns.map(({ title, valuesOf, isWide }) => (
      <View key={title} style={[styles.cell, isWide && styles.wideCell]}>
        {valuesOf(limit).map((value, index) => (
          <Text key={index} tone="strong" numberOfLines={1} style={styles.figure}>
            {value}
          </Text>
        ))}
      </View>
    ))}
  </View>
);

/** Network by network, with the coin's own values in front. */
export function Lines<Limit extends Entry>({ limit, columns }: RowProps<Limit>) {
  const filled = columns.map((column) => ({ column, values: column.valuesOf(limit) }));
  const count = Math.max(...filled.map(({ values }) => values.length));
  return (
    <View style={styles.lines}>
      <Coin currency={limit.currency} />
      {Array.from({ length: count }, (_, network) =>
        filled
          .filter(({ values }) => network < values.length)
          .map(({ column, values }) => (
            <View key={`${network} ${column.title}`} style={styles.line}>
              <Title {...column} />
              <Text size="small" tone="strong" style={[styles.fill, styles.value]}>
                {values[network]}
              </Text>
            </View>
          )),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 12 },
  titles: { minHeight: 40 },
  values: { paddingVertical: 12 },
  coinCell: { flex: 1, minWidth: 0 },
  cell: { flex: 1, minWidth: 0 },
  wideCell: { flex: 1.5 },
  coin: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  figure: { lineHeight: 24, fontVariant: ['tabular-nums'] },
  lines: { gap: 6, paddingVertical: 12 },
  line: { flexDirection: 'row', gap: 16 },
  value: { textAlign: 'right', fontVariant: ['tabular-nums'] },
});
