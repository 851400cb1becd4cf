import { Alert, QoxButton, Selector, showSnackBar, Text, TextInput } from 'kestrova-native-ui';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { UNION_BANK_CODE } from '@/api/profile';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { useForm } from '@/widgets/form/useForm';
import { blocking, useSubmit } from '@/widgets/form/useSubmit';
import { OutlinedButton } from '../../parts/OutlinedButton';
import { updateBankAccount } from '../documents';

const KINDS = {
  bankBranchCode: 'bankBranchCode',
  bankBranchName: '',
  bankAccountNumber: 'unionBankUsdAccountNumber',
} as const;

type EditUnionBankFormProps = {
  /** Leaves the form as it is; missing while there is no account to go back to. */
  onCancel?: () => void;
  onDone: () => void;
};

/** Takes branch and number of the member's own USD account. */
export function EditUnionBankForm({ onCancel, onDone }: EditUnionBankFormProps) {
  const t = useTranslate();
  const [isJudged, setIsJudged] = useState(false);
  const { values, isValid, errors, set, field } = useForm(KINDS);
  const { bankBranchCode, bankBranchName, bankAccountNumber } = values;

  const chooseBranch = () =>
    NavigationService.navigate('BankSelection', {
      bankCode: UNION_BANK_CODE,
      onCompleted({ code, name }) {
        NavigationService.navigate('BindUnionBank');
        set({ bankBranchCode: code, bankBranchName: name });
      },
    });

  const { submit, isSubmitting } = useSubmit(async () => {
    setIsJudged(true);
    const message = errors.bankAccountNumber?.at(-1);
    if (message) Alert.alert('', message);
    if (!isValid) return;
    const bankAccountInput = { type: 'usd', bankBranchCode, bankAccountNumber };
    if (!(await blocking(updateBankAccount('EditUnionBankForm', { bankAccountInput })))) return;
    onDone();
    showSnackBar(t('success'), { status: 'success' });
  });

  return (
    <>
      <Selector
        label={t('bank_verification:bank_branch_name')}
        value={`${bankBranchCode} ${bankBranchName}`.trim()}
        placeholder={t('bank_verification:select_bank_branch_name')}
        errorMessage={isJudged ? errors.bankBranchCode?.at(-1) : undefined}
        onToggleSelector={chooseBranch}
      />
      <TextInput
        label={t('bank_verification:bank_account_number')}
        placeholder={t('bank_verification:bank_account_number')}
        maxLength={12}
        {...field('bankAccountNumber')}
      />
      <Text size="small">{t('payment_methods:bind.form_note')}</Text>
      <View style={styles.buttons}>
        {onCancel && <OutlinedButton title={t('cancel')} onPress={onCancel} />}
        <QoxButton
          title={t('submit')}
          disabled={isSubmitting}
          onPress={() => void submit()}
          style={styles.button}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 8 },
  button: { flex: 1 },
});
