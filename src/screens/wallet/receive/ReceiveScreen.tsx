import {
  ActionButtonGroup,
  Bib,
  Button,
  Card,
  QoxButton,
  Text,
  useTheme,
} from 'kestrova-native-ui';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import type { ScreenProps } from '@/services/routes';
import { Chips } from '@/widgets/form/Chips';
import { Loaded } from '@/widgets/page/Loaded';
import { Screen } from '@/widgets/page/Screen';
import { copyAddress } from './copyAddress';
import { SUSPENDED, useNetworkAddresses } from './operations';
import { depositNotes } from './notes';
import { CodeBlock } from './parts/CodeBlock';
import { Notes } from './parts/Notes';
import { labelled, nameOn, splitMemo } from './rules';

/** Where others send the member a coin, on each of its networks. */
export function ReceiveScreen({ route }: ScreenProps<'Receive'>) {
  const { currency } = route.params;
  const t = useTranslate();
  const { palette } = useTheme();
  const query = useNetworkAddresses('ReceiveScreen', { currency });
  const [chosen, setChosen] = useState('');

  const networks = labelled(query.data ?? []);
  const shown = networks.find(({ label }) => label === chosen) ?? networks[0];
  const { address = '', code = '', isGenerated = false } = shown ?? {};
  const isSuspended = address === SUSPENDED;
  const parts = currency === 'XLM' ? splitMemo(address) : undefined;
  const disabled = !address || isSuspended;

  return (
    <Screen
      header={{ title: t('asset:receive_coin', { name: currency }) }}
      foot={
        currency === 'XLM' ? (
          <ActionButtonGroup
            left={t('asset:copy_memo_address')}
            right={t('asset:copy_memo')}
            disableLeft={disabled}
            disableRight={!parts}
            handleSelectLeft={() => void copyAddress(parts?.address ?? address)}
            handleSelectRight={() => void copyAddress(parts?.memo ?? '')}
          />
        ) : (
          <QoxButton
            title={t('asset:copy_address', { name: nameOn(currency, code) })}
            disabled={disabled}
            onPress={() => void copyAddress(address)}
          />
        )
      }
    >
      <Bib />
      <Loaded query={query}>
        {() => (
          <Card backgroundColor={palette.secondaryBgColor}>
            {networks.length > 1 && (
              <Chips
                items={networks.map(({ label }) => ({ label, value: label }))}
                value={shown?.label ?? ''}
                onSelect={setChosen}
                style={styles.networks}
              />
            )}
            {isGenerated || isSuspended ? (
              parts ? (
                <>
                  <CodeBlock value={parts.address} />
                  <CodeBlock value={parts.memo} caption={t('asset:memo')} />
                </>
              ) : (
                <CodeBlock value={address} />
              )
            ) : (
              <Text centred style={styles.waiting}>
                {t('asset:generating_address')}
              </Text>
            )}
            <View style={styles.buttons}>
              {!address && (
                <Button
                  variant="outlined"
                  title={t('asset:retry')}
                  onPress={() => void query.refetch()}
                />
              )}
              {currency === 'BTC' && !disabled && (
                <Button
                  variant="outlined"
                  title={t('asset:see_all_addresses')}
                  onPress={() => NavigationService.navigate('AddressList', { currency, code })}
                />
              )}
            </View>
          </Card>
        )}
      </Loaded>
      {code && <Notes items={depositNotes(t, code, isSuspended)} />}
    </Screen>
  );
}

const styles = StyleSheet.create({
  networks: { padding: 16, paddingBottom: 0 },
  waiting: { paddingVertical: 64, paddingHorizontal: 24 },
  buttons: { alignItems: 'center', paddingBottom: 16 },
});
