import { QoxList, Text, UNKNOWN, useTheme } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/services/i18n';
import type { ScreenProps } from '@/services/routes';
import { Loaded } from '@/widgets/page/Loaded';
import { Screen } from '@/widgets/page/Screen';
import { timeText } from '../rules';
import { NoRecords } from '../parts/NoRecords';
import { useRuns } from './operations';

/** When a plan has tried to buy, and whether it could. */
export function RecurringOrderLogsScreen({ route }: ScreenProps<'RecurringOrderLogs'>) {
  const t = useTranslate();
  const { palette } = useTheme();
  const query = useRuns('RecurringOrderLogsScreen', { sn: route.params.sn });
  return (
    <Screen kind="list">
      <Loaded query={query}>
        {(runs) => (
          <QoxList
            data={runs}
            keyExtractor={(_, index) => String(index)}
            ListHeaderComponent={
              <Text size="small" centred style={styles.note}>
                {t('recurring_requests:logs.note')}
              </Text>
            }
            ListEmptyComponent={<NoRecords text={t('recurring_requests:no_record')} />}
            renderItem={({ item: { success, createdAt } }) => (
              <View style={[styles.row, { backgroundColor: palette.secondaryBgColor }]}>
                <Text tone="strong">{timeText(createdAt)}</Text>
                {success === null ? (
                  <Text>{UNKNOWN}</Text>
                ) : (
                  <Text tone={success ? 'success' : 'error'}>
                    {t(`recurring_requests:logs.${success ? 'completed' : 'failed'}`)}
                  </Text>
                )}
              </View>
            )}
          />
        )}
      </Loaded>
    </Screen>
  );
}

const styles = StyleSheet.create({
  note: { padding: 12 },
  row: { flexDirection: 'row', justifyContent: 'space-between', padding: 16 },
});
