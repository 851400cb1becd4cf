import { CryptoIcon, QoxList, QoxListItem, SvgIcon, Text, useTheme } from 'kestrova-native-ui';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useProfile, type User } from '@/api/profile';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { openBankAccount } from '@/widgets/guards';
import { Loaded } from '@/widgets/page/Loaded';
import { useOnReturn } from '@/widgets/page/useOnReturn';
import { ending, usdAccountRow } from './rules';

/** The bank accounts that fiat goes to and comes from. */
export function BankTransferScreen() {
  const profile = useProfile({
    skipCache: true,
    needs: ['withdrawalBankAccount', 'usdBankAccount'],
  });
  useOnReturn(() => void profile.refetch());
  return <Loaded query={profile}>{({ user }) => <Accounts {...user} />}</Loaded>;
}

const openUsdAccount = () =>
  NavigationService.navigate('BindUnionBankModal', { screen: 'BindUnionBank' });

function Accounts({
  withdrawalBankAccount: twd,
  usdBankAccount,
}: User<'withdrawalBankAccount' | 'usdBankAccount'>) {
  const t = useTranslate();
  const usd = usdAccountRow(usdBankAccount, t);
  return (
    <QoxList
      sectionType="grouped"
      sections={[
        {
          headerTitle: t('payment_methods:twd_accounts'),
          data: [
            {
              icon: <CryptoIcon name="twd" size="XS" />,
              text: twd.bankName || t('bank_verification:bind_bank_account'),
              value: ending(twd.bankAccountNumber),
              isOpen: false,
              open: () => void openBankAccount(),
            },
          ],
        },
        {
          headerTitle: t('payment_methods:usd_accounts'),
          data: [{ icon: <SvgIcon name="union-bank" size={24} />, ...usd, open: openUsdAccount }],
          footerView: (
            <Text size="small" style={styles.note}>
              {t('payment_methods:union_bank_note')}
            </Text>
          ),
        },
      ]}
      keyExtractor={({ text }) => text}
      renderItem={({ item }) => <AccountRow {...item} />}
    />
  );
}

type AccountRowProps = {
  icon: ReactNode;
  text: string;
  value: string;
  isOpen: boolean;
  open: () => void;
};

function AccountRow({ icon, text, value, isOpen, open }: AccountRowProps) {
  const { palette } = useTheme();
  return (
    <QoxListItem
      iconView={<View>{icon}</View>}
      text={text}
      value={value}
      valueStyle={isOpen && { color: palette.primaryColor }}
      accessoryType="disclosureIndicator"
      accessoryColor={palette.primaryColor}
      onPress={open}
    />
  );
}

const styles = StyleSheet.create({ note: { padding: 16, paddingTop: 8 } });
