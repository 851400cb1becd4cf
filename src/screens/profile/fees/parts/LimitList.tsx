import { QoxList, SearchBar, SvgIcon, Text, useResponsive, useTheme } from 'kestrova-native-ui';
import { useState, type ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/services/i18n';
import type { TextKey } from '@/texts/texts';
import { Loaded } from '@/widgets/page/Loaded';
import { Lines, TableHead, TableRow, type Column, type Entry } from './rows';

type LimitListProps<Limit extends Entry> = {
  query: ComponentProps<typeof Loaded<readonly Limit[]>>['query'];
  title: TextKey;
  tip?: TextKey;
  columns: readonly Column<Limit>[];
};

/** What applies to each coin: a table on a wide page, else the same in lines. */
export function LimitList<Limit extends Entry>({
  query,
  title,
  tip,
  columns,
}: LimitListProps<Limit>) {
  const t = useTranslate();
  const { palette } = useTheme();
  const { isDesktop } = useResponsive();
  const [filter, setFilter] = useState('');
  const wanted = filter.normalize('NFKC').toUpperCase();
  const isFound = ({ currency }: Entry) => currency?.includes(wanted) ?? false;
  const Row = isDesktop ? TableRow : Lines;
  return (
    <Loaded query={query}>
      {(limits) => (
        <QoxList
          data={limits.filter(isFound)}
          keyExtractor={({ currency }) => currency ?? ''}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={[styles.list, { backgroundColor: palette.secondaryBgColor }]}
          ListHeaderComponent={
            <>
              <View style={[styles.head, isDesktop && styles.wideHead]}>
                <View style={styles.caption}>
                  <Text size="title">{t(title)}</Text>
                  {tip && <Text size="small">{t(tip)}</Text>}
                </View>
                <CurrencyFilter onChange={setFilter} />
              </View>
              {isDesktop && limits.length > 0 && <TableHead columns={columns} />}
            </>
          }
          renderItem={({ item }) => <Row limit={item} columns={columns} />}
          ListFooterComponent={
            <Text size="small" style={styles.note}>
              {t('fees:sub_title')}
            </Text>
          }
        />
      )}
    </Loaded>
  );
}

function CurrencyFilter({ onChange }: { onChange: (text: string) => void }) {
  const t = useTranslate();
  const { palette } = useTheme();
  return (
    <View style={[styles.filter, { borderColor: palette.borderColor }]}>
      <SvgIcon name="icon-search" size={22} color={palette.tabBarItemColor} />
      <View style={styles.fill}>
        <SearchBar
          variant="filter"
          placeholder={t('yield:filter_placeholder')}
          onChangeText={onChange}
          onClear={() => onChange('')}
          autoCorrect={false}
          autoCapitalize="characters"
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 1, padding: 16 },
  head: { gap: 16, marginBottom: 16 },
  wideHead: { flexDirection: 'row', alignItems: 'flex-start', gap: 20 },
  caption: { flexGrow: 1, flexShrink: 1, gap: 8 },
  filter: {
    flexDirection: 'row',
    alignItems: 'center',
    minWidth: 240,
    paddingLeft: 12,
    borderWidth: 1,
    borderRadius: 4,
  },
  fill: { flex: 1 },
  note: { marginTop: 26 },
});
