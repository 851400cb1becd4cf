import { Alert, Button, Selector, showSnackBar, Text, TextInput } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { UNION_BANK_CODE } from '@/api/profile';
import { codeAndName } from '@/api/profile/banks';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { useForm } from '@/widgets/form/useForm';
import { blocking, useSubmit } from '@/widgets/form/useSubmit';
import { updateBankAccount } from '../operations';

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
  const { values, errors, checkFields, shownError, set, field } = useForm(KINDS);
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
    const message = errors.bankAccountNumber?.at(-1);
    if (message) Alert.alert('', message);
    if (!checkFields()) return;
    const bankAccountInput = { type: 'usd', bankBranchCode, bankAccountNumber };
    if (!(await blocking(updateBankAccount('EditUnionBankForm', { bankAccountInput })))) return;
    onDone();
    showSnackBar(t('success'), { status: 'success' });
  });

  return (
    <>
      <Selector
        label={t('bank_verification:bank_branch_name')}
        value={codeAndName(bankBranchCode, bankBranchName)}
        placeholder={t('bank_verification:select_bank_branch_name')}
        errorMessage={shownError('bankBranchCode')}
        onToggleSelector={chooseBranch}
      />
      <TextInput
        label={t('bank_verification:bank_account_number')}
        placeholder={t('bank_verification:bank_account_number')}
        {...field('bankAccountNumber')}
        // A limit of the field itself would count a copied blank, and cut the last digit.
        onChangeText={(text) => set({ bankAccountNumber: text.trimStart().slice(0, 12) })}
      />
      <Text size="small">{t('payment_methods:bind.form_note')}</Text>
      <View style={styles.buttons}>
        {onCancel && (
          <View style={styles.button}>
            <Button variant="outlined" title={t('cancel')} onPress={onCancel} />
          </View>
        )}
        <View style={styles.button}>
          <Button
            allCapitals={false}
            title={t('submit')}
            disabled={isSubmitting}
            onPress={() => void submit()}
          />
        </View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 8 },
  button: { flex: 1 },
});
