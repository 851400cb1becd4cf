import { Alert, QoxButton, Selector, TextInput } from 'kestrova-native-ui';
import { StyleSheet } from 'react-native';
import { useProfile } from '@/api/profile';
import { codeAndName } from '@/api/profile/banks';
import { Analytics, GA4_EVENTS } from '@/services/analytics';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { useForm } from '@/widgets/form/useForm';
import { blocking, useSubmit } from '@/widgets/form/useSubmit';
import { STAGE } from '@/widgets/guards';
import { ContactUs } from '@/widgets/links/ContactUs';
import { Loaded } from '@/widgets/page/Loaded';
import { Screen } from '@/widgets/page/Screen';
import { Fact } from '../parts/Fact';
import {
  doneBy,
  getSubmissionStage,
  isComplete,
  LV2_PROGRESS,
  STEPS_NEED,
  type Progress,
} from '../steps';
import { updateBankAccount } from './operations';

/** Binds the account that payouts in TWD go to. It has to be the member's own. */
export const BankVerificationScreen = () => (
  <Screen kind="form">
    <Loaded query={useProfile({ needs: STEPS_NEED })}>
      {(profile) => <BankForm profile={profile} />}
    </Loaded>
  </Screen>
);

const KINDS = {
  bankCode: 'bankCode',
  bankName: '',
  bankBranchCode: 'bankBranchCode',
  bankBranchName: '',
  bankAccountNumber: 'bankAccountNumber',
} as const;

function BankForm({ profile }: { profile: Progress }) {
  const t = useTranslate();
  const { values, checkFields, shownError, set, field } = useForm(KINDS);

  const choose = (bankCode?: string) =>
    NavigationService.navigate('BankSelection', {
      bankCode,
      onCompleted({ code, name, branches }) {
        NavigationService.navigate('BankVerification');
        if (bankCode) return set({ bankBranchCode: code, bankBranchName: name });
        const only = branches.length === 1 ? branches[0] : undefined;
        set({
          bankCode: code,
          bankName: name,
          bankBranchCode: only?.code ?? '',
          bankBranchName: only?.name ?? '',
        });
      },
    });

  const { submit, isSubmitting } = useSubmit(async () => {
    if (!checkFields()) return;
    const answers = { yes: t('submit') };
    if (!(await Alert.ask(t('bank_verification:bind_bank_account'), '', answers))) return;
    const sent = updateBankAccount('BankVerificationScreen', { bankAccountInput: values });
    if (!(await blocking(sent))) return;
    Analytics.trackFirebaseEvent(GA4_EVENTS.BANK.UPDATE_BANK);
    const done = doneBy(profile);
    if (isComplete(done)) {
      NavigationService.replace('SignUpSuccessful', { stage: STAGE.CAN_TRADE_AND_ABOVE });
    } else {
      const stage = getSubmissionStage(done);
      NavigationService.replace('SubmissionProgress', { stage, action: LV2_PROGRESS.BANK });
    }
  });

  return (
    <>
      <ContactUs emoji="💁" titleKey="bank_verification:warning" style={styles.notice} />
      <Fact label={t('bank_verification:bank_account_name')} value={profile.user.fullName} />
      <Selector
        label={t('bank_verification:bank_name')}
        value={codeAndName(values.bankCode, values.bankName)}
        placeholder={t('bank_verification:select_bank_name')}
        errorMessage={shownError('bankCode')}
        onToggleSelector={() => choose()}
      />
      <Selector
        label={t('bank_verification:bank_branch_name')}
        value={codeAndName(values.bankBranchCode, values.bankBranchName)}
        placeholder={t('bank_verification:select_bank_branch_name')}
        disabled={!values.bankCode}
        errorMessage={shownError('bankBranchCode')}
        onToggleSelector={() => choose(values.bankCode)}
      />
      <TextInput
        label={t('bank_verification:bank_account_number')}
        placeholder={t('bank_verification:bank_account_number')}
        {...field('bankAccountNumber')}
      />
      <QoxButton
        title={t('bank_verification:bind_bank_account')}
        disabled={isSubmitting}
        onPress={() => void submit()}
      />
    </>
  );
}

const styles = StyleSheet.create({
  notice: { padding: 16, borderRadius: 4, backgroundColor: 'rgba(190, 190, 190, 0.15)' },
});
