import {
  addSpaceEveryCount,
  CopyableLink,
  MComboRow,
  Separator,
  Sheet,
  showSnackBar,
} from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { useDepositAccount } from '@/api/operations/depositAccount';
import {
  UNION_BANK_BRANCH_CODE,
  UNION_BANK_BRANCH_NAME,
  UNION_BANK_CODE,
  UNION_BANK_NAME,
} from '@/api/profile';
import { codeAndName } from '@/api/profile/banks';
import { useTranslate } from '@/services/i18n';

type UsdDepositInfoModalProps = { isOpen: boolean; onClose: () => void };

/** The company's USD account, which the member has the bank register at its counter. */
export function UsdDepositInfoModal({ isOpen, onClose }: UsdDepositInfoModalProps) {
  const t = useTranslate();
  const { data: account } = useDepositAccount('UsdDepositInfoModal', 'USD');
  const number = account?.bankAccountNumber;
  return (
    <Sheet
      isOpen={isOpen}
      onClose={onClose}
      title={t('payment_methods:bind.kestrova_usd_deposit_account')}
    >
      <View style={styles.content}>
        {!!number && (
          <CopyableLink
            variant="large"
            iconColor="#464646"
            copyableText={number}
            onCopy={() =>
              showSnackBar(t('payment_methods:bind.kestrova_usd_deposit_account_copy_successful'))
            }
          >
            {addSpaceEveryCount(number, 4)}
          </CopyableLink>
        )}
        <Separator variant="plain" />
        <MComboRow
          label={t('payment_methods:bind.bank_code')}
          value={
            account?.bankCode
              ? codeAndName(account.bankCode, account.bankName)
              : codeAndName(UNION_BANK_CODE, UNION_BANK_NAME)
          }
        />
        <MComboRow
          label={t('payment_methods:bind.branch_code')}
          value={
            account?.bankBranchCode
              ? codeAndName(account.bankBranchCode, account.bankBranchName)
              : codeAndName(UNION_BANK_BRANCH_CODE, UNION_BANK_BRANCH_NAME)
          }
        />
        <MComboRow
          label={t('payment_methods:bind.account_name')}
          value={account?.bankAccountName}
        />
        <MComboRow label={t('payment_methods:bind.swift_code')} value={account?.swift} />
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({ content: { gap: 4, padding: 16, paddingBottom: 32 } });
