import { Bib, Button, Card, QoxButton, UNKNOWN, useTheme } from 'kestrova-native-ui';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { hasFailed } from '@/api/client/partialResultLink';
import { NFT_PROTOCOL_WARNINGS } from '@/api/currency/depositNotes';
import { PROTOCOLS } from '@/api/currency/protocols';
import { hasText, useTranslate, type Translate } from '@/services/i18n';
import { Chips } from '@/widgets/form/Chips';
import { Loaded } from '@/widgets/page/Loaded';
import { Screen } from '@/widgets/page/Screen';
import type { Warning } from '@/widgets/page/Warnings';
import { copyAddress } from './copyAddress';
import { SUSPENDED, useNftAddresses } from './operations';
import { about } from './notes';
import { CodeBlock } from './parts/CodeBlock';
import { Notes } from './parts/Notes';

/** Where others send the member NFTs, on each of their chains. */
export function ReceiveNftScreen() {
  const t = useTranslate();
  const { palette } = useTheme();
  const query = useNftAddresses('ReceiveNftScreen');
  const [chosen, setChosen] = useState<string>();

  const { addresses = [], networks } = query.data ?? {};
  const shown = addresses.find(({ protocol }) => (protocol ?? '') === chosen) ?? addresses[0];
  const chain = shown?.protocol ?? '';
  const name = PROTOCOLS.find(({ key }) => key === chain)?.name ?? '';
  // A chain that the server tells nothing of takes no deposits.
  const status = networks?.find(({ network }) => network === name.toLowerCase());
  const known = status?.depositSuspended === false ? (shown?.address ?? '') : SUSPENDED;
  // Without the chain's name, nobody can tell whether it does.
  const address = shown && hasFailed(shown, 'protocol') ? '' : known;

  return (
    <Screen
      foot={
        chain && (
          <QoxButton
            title={t('asset:copy_address', { name: chain })}
            disabled={!address || address === SUSPENDED}
            onPress={() => void copyAddress(address)}
          />
        )
      }
    >
      <Bib />
      <Loaded query={query}>
        {() => (
          <Card backgroundColor={palette.secondaryBgColor}>
            {addresses.length > 1 && (
              <Chips
                items={addresses.map(({ protocol }) => ({
                  value: protocol ?? '',
                  label: PROTOCOLS.find(({ key }) => key === protocol)?.name ?? protocol ?? UNKNOWN,
                }))}
                value={chain}
                onSelect={setChosen}
                style={styles.networks}
              />
            )}
            <CodeBlock value={address} />
            {!address && (
              <View style={styles.retry}>
                <Button
                  variant="outlined"
                  title={t('asset:retry')}
                  onPress={() => void query.refetch()}
                />
              </View>
            )}
          </Card>
        )}
      </Loaded>
      {chain && <Notes items={notesOf(t, chain)} />}
    </Screen>
  );
}

function notesOf(t: Translate, chain: string): Warning[] {
  const protocol = `asset:nft_deposit_protocol.${chain}`;
  return about(chain, [
    ...(NFT_PROTOCOL_WARNINGS[chain] ?? []).filter(hasText).map((textKey) => ({ textKey })),
    hasText(protocol) && {
      textKey: 'asset:nft_only_supports',
      values: { protocol: t(protocol) },
    },
  ]);
}

const styles = StyleSheet.create({
  networks: { padding: 16, paddingBottom: 0 },
  retry: { alignItems: 'center', paddingBottom: 16 },
});
