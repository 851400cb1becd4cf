import {
  Bib,
  Card,
  formatTime,
  MComboRow,
  QoxButton,
  Separator,
  useTheme,
} from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/services/i18n';
import type { ScreenProps } from '@/services/routes';
import { Screen } from '@/widgets/page/Screen';
import { copyAddress } from './copyAddress';
import { depositNotes } from './notes';
import { CodeBlock } from './parts/CodeBlock';
import { Notes } from './parts/Notes';
import { nameOn } from './rules';

/** One of the member's addresses on a network. */
export function ReceiveDetailScreen({ route }: ScreenProps<'ReceiveDetail'>) {
  const { currency, code, deposit } = route.params;
  const t = useTranslate();
  const { palette } = useTheme();
  const address = deposit.address ?? '';
  return (
    <Screen
      header={{ title: t('asset:coin_address', { currency: code.toUpperCase() }) }}
      foot={
        <QoxButton
          title={t('asset:copy_address', { name: nameOn(currency, code) })}
          disabled={!address}
          onPress={() => void copyAddress(address)}
        />
      }
    >
      <Bib />
      <Card backgroundColor={palette.secondaryBgColor}>
        <CodeBlock value={address} />
        <View style={styles.rows}>
          <Separator variant="plain" />
          {deposit.createdAt && (
            <MComboRow
              label={t('date_created')}
              value={formatTime(Number(deposit.createdAt), 'MM/DD/YYYY')}
            />
          )}
          {!!deposit.label && <MComboRow label={t('label')} value={deposit.label} />}
        </View>
      </Card>
      <Notes items={depositNotes(t, code, false)} />
    </Screen>
  );
}

const styles = StyleSheet.create({ rows: { paddingHorizontal: 16, paddingBottom: 8 } });
