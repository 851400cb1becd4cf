import { Text } from 'kestrova-native-ui';
import { useDepositAccount } from '@/api/operations/depositAccount';
import { useProfile } from '@/api/profile';
import { useTranslate } from '@/services/i18n';
import { DEFAULT_TWD_DEPOSIT } from '@/services/settings';
import { Loaded } from '@/widgets/page/Loaded';
import { Screen } from '@/widgets/page/Screen';
import { Warnings } from '@/widgets/page/Warnings';
import { CompanyAccount, OwnAccount } from './parts/DepositAccounts';

/** How TWD get into the balance: by a transfer from the member's own bank account. */
export function TWDDepositScreen() {
  const t = useTranslate();
  const query = useDepositAccount('BankTransferScreen', 'TWD');
  return (
    <Screen>
      <Text tone="quiet">{t('asset:twd_limit')}</Text>
      <Loaded query={query}>
        {(account) => <CompanyAccount account={account} {...DEFAULT_TWD_DEPOSIT} />}
      </Loaded>
      <Loaded query={useProfile({ skipCache: true, needs: ['withdrawalBankAccount'] })}>
        {({ user }) => (
          <OwnAccount account={user.withdrawalBankAccount} note="asset:twd_deposit_transfer_note" />
        )}
      </Loaded>
      <Text size="heading">{t('asset:twd_deposit_how_to')}</Text>
      <Warnings
        items={[
          { textKey: 'asset:twd_deposit_how_to_content1' },
          { textKey: 'asset:twd_deposit_how_to_content2' },
          { textKey: 'asset:twd_deposit_how_to_content3' },
        ]}
      />
    </Screen>
  );
}
