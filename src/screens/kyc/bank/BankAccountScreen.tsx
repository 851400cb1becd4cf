import { Alert, QoxButton } from 'kestrova-native-ui';
import { useProfile } from '@/api/profile';
import { codeAndName } from '@/api/profile/banks';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { handleBankPrerequisite } from '@/widgets/guards';
import { Loaded } from '@/widgets/page/Loaded';
import { Screen } from '@/widgets/page/Screen';
import { Fact } from '../parts/Fact';

/** The account that payouts in TWD go to, and how its verification stands. */
export function BankAccountScreen() {
  const t = useTranslate();

  async function change() {
    if (!(await handleBankPrerequisite())) return;
    const isWanted = await Alert.ask(
      t('bank_verification:update_bank_account'),
      t('bank_verification:update_bank_account_warning'),
      { yes: t('change') },
    );
    if (isWanted) NavigationService.navigate('BankVerification');
  }
  return (
    <Screen kind="form">
      <Loaded query={useProfile({ needs: ['withdrawalBankAccount'] })}>
        {({ status, user: { withdrawalBankAccount: bank } }) => (
          <>
            <Fact label={t('verify_status')} value={t(status.bankAccount)} />
            <Fact label={t('bank_verification:bank_account_name')} value={bank.bankAccountName} />
            <Fact
              label={t('bank_verification:bank_name')}
              value={codeAndName(bank.bankCode, bank.bankName)}
            />
            <Fact
              label={t('bank_verification:bank_branch_name')}
              value={codeAndName(bank.bankBranchCode, bank.bankBranchName)}
            />
            <Fact
              label={t('bank_verification:bank_account_number')}
              value={bank.bankAccountNumber}
            />
            <QoxButton
              title={t('bank_verification:update_bank_account')}
              onPress={() => void change()}
            />
          </>
        )}
      </Loaded>
    </Screen>
  );
}
