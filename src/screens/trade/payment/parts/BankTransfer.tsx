import { MComboRow, Text, useTheme } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { useProfile } from '@/api/profile';
import { codeAndName } from '@/api/profile/banks';
import { useTranslate } from '@/services/i18n';
import { DEFAULT_TWD_DEPOSIT } from '@/services/settings';
import { Loaded } from '@/widgets/page/Loaded';
import { EmojiWarning } from '@/widgets/page/EmojiWarning';
import { paymentOf } from '@/widgets/orders/amounts';
import { AccountRows } from '@/widgets/orders/AccountRows';
import { CopyRow } from '@/widgets/orders/CopyRow';
import type { PendingOrder } from '../operations';
import { AmountPayable, OrderFigures } from './PaymentFigures';

/** From which account to which other the money has to go. */
export function BankTransfer({ order }: { order: PendingOrder }) {
  const t = useTranslate();
  const { palette } = useTheme();
  const company = order.depositBankAccount;
  return (
    <>
      <AmountPayable amount={paymentOf(order).amountPayable} />
      <EmojiWarning emoji="🙅‍♂️" text={t('trade:not_accept_method_warning')} />
      <View style={[styles.account, { backgroundColor: palette.primaryBgColor }]}>
        <Title text={t('trade:from_my_account')} />
        <Loaded query={useProfile({ needs: ['withdrawalBankAccount'] })}>
          {({ user }) => <AccountRows account={user.withdrawalBankAccount} />}
        </Loaded>
      </View>
      <View style={styles.account}>
        <Title text={t('trade:deposit_to')} />
        <MComboRow
          label={t('form:bank_code')}
          value={
            company?.bankCode
              ? codeAndName(company.bankCode, company.bankName)
              : DEFAULT_TWD_DEPOSIT.bank
          }
        />
        {/* The default stands in for no branch (null), never for an unknown one (undefined). */}
        {(!company || company.bankBranchCode !== undefined) && (
          <MComboRow
            label={t('form:bank_branch_code')}
            value={
              company?.bankBranchCode
                ? codeAndName(company.bankBranchCode, company.bankBranchName)
                : DEFAULT_TWD_DEPOSIT.branch
            }
          />
        )}
        <CopyRow
          label="form:account_name"
          value={company?.bankAccountName}
          copied="order:account_name_copy_successful"
        />
        <CopyRow
          label="form:account_number"
          value={company?.bankAccountNumber}
          copied="order:account_number_copy_successful"
        />
      </View>
      <OrderFigures order={order} />
    </>
  );
}

const Title = ({ text }: { text: string }) => (
  <Text size="heading" tone="accent">
    {text}
  </Text>
);

const styles = StyleSheet.create({
  // Reaches the card's edges, so that its rows stand in line with all others.
  account: { marginHorizontal: -16, paddingVertical: 12, paddingHorizontal: 16 },
});
