import {
  addSpaceEveryCount,
  Card,
  CopyableLink,
  MComboRow,
  Separator,
  showSnackBar,
  SvgIcon,
  Text,
  useTheme,
} from 'kestrova-native-ui';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { codeAndName } from '@/api/profile/banks';
import { useTranslate } from '@/services/i18n';
import type { TextKey } from '@/texts/texts';
import { AccountRows, type Account } from '@/widgets/orders/AccountRows';
import { CopyRow } from '@/widgets/orders/CopyRow';

type CompanyAccountProps = {
  account: Account & { swift?: string | null };
  /** Stand in where the account names none. */
  bank: string;
  branch: string;
};

/** The account that a deposit goes to. */
export function CompanyAccount({ account, bank, branch }: CompanyAccountProps) {
  const t = useTranslate();
  const { palette } = useTheme();
  const number = account.bankAccountNumber ?? '';
  return (
    <Card backgroundColor={palette.secondaryBgColor}>
      <View style={styles.card}>
        <View style={styles.caption}>
          <SvgIcon name="icon-arrow-in-circle" rotate={180} color="#07a79e" />
          <Text>{t('trade:to_kestrova_bank_account')}</Text>
        </View>
        {!!number && (
          <CopyableLink
            variant="large"
            copyableText={number}
            onCopy={() => showSnackBar(t('order:account_number_copy_successful'))}
          >
            {addSpaceEveryCount(number, 4)}
          </CopyableLink>
        )}
        <Separator variant="plain" />
        <MComboRow
          label={t('form:bank_code')}
          value={account.bankCode ? codeAndName(account.bankCode, account.bankName) : bank}
        />
        <MComboRow
          label={t('form:bank_branch_code')}
          value={
            account.bankBranchCode
              ? codeAndName(account.bankBranchCode, account.bankBranchName)
              : branch
          }
        />
        <CopyRow
          label="form:account_name"
          // Bank forms take one line.
          value={account.bankAccountName?.replace(/\s*\n\s*/, ' ')}
          copied="order:account_name_copy_successful"
        />
        <CopyRow
          label="form:swift_code"
          value={account.swift}
          copied="order:swift_code_copy_successful"
        />
      </View>
    </Card>
  );
}

type OwnAccountProps = { account: Account; note: TextKey; children?: ReactNode };

/** The account that a deposit has to come from. */
export function OwnAccount({ account, note, children }: OwnAccountProps) {
  const t = useTranslate();
  const { palette } = useTheme();
  return (
    <Card backgroundColor={palette.secondaryBgColor}>
      <View style={styles.card}>
        <Text tone="accent" style={styles.note}>
          {t(note)}
        </Text>
        <Text>{t('trade:from_my_account')}</Text>
        <AccountRows account={account} />
        {children}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 4, padding: 16 },
  caption: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  note: {
    marginBottom: 8,
    padding: 12,
    borderRadius: 4,
    backgroundColor: 'rgba(238, 84, 87, 0.08)',
  },
});
