import { Button, Text } from 'kestrova-native-ui';
import { StyleSheet, View } from 'react-native';
import { useDepositAccount } from '@/api/operations/depositAccount';
import {
  UNION_BANK_BRANCH_CODE,
  UNION_BANK_BRANCH_NAME,
  UNION_BANK_CODE,
  UNION_BANK_NAME,
  useProfile,
} from '@/api/profile';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { RichText } from '@/widgets/links/RichText';
import { Loaded } from '@/widgets/page/Loaded';
import { Screen } from '@/widgets/page/Screen';
import { CompanyAccount, OwnAccount } from './parts/DepositAccounts';

const bind = () => NavigationService.navigate('BindUnionBankModal', { screen: 'BindUnionBank' });

/** How USD get into the balance: by a transfer from the member's own account at the partner bank. */
export function USDDepositScreen() {
  const t = useTranslate();
  const query = useDepositAccount('USDDepositScreen', 'USD');
  const openHelp = () =>
    NavigationService.navigateWebView(t('asset:faq'), t('asset:usd_deposit_how_to_faq_url'));
  return (
    <Screen>
      <Text tone="quiet">{t('asset:usd_limit')}</Text>
      <Loaded query={query}>
        {(account) => (
          <CompanyAccount
            account={account}
            bank={`${UNION_BANK_CODE} ${UNION_BANK_NAME}`}
            branch={`${UNION_BANK_BRANCH_CODE} ${UNION_BANK_BRANCH_NAME}`}
          />
        )}
      </Loaded>
      <Loaded query={useProfile({ skipCache: true, needs: ['usdBankAccount'] })}>
        {({ user: { usdBankAccount, fullName } }) => (
          <OwnAccount
            account={{ ...usdBankAccount, bankAccountName: fullName }}
            note="asset:usd_deposit_transfer_note"
          >
            <View style={styles.change}>
              <Button variant="outlined" title={t('asset:change_bank_account')} onPress={bind} />
            </View>
          </OwnAccount>
        )}
      </Loaded>
      <Text>
        {'• '}
        <RichText
          textKey="asset:usd_deposit_how_to_content1"
          values={{ link: t('asset:usd_deposit_how_to_link1') }}
          components={{ 0: <Text tone="link" role="link" onPress={openHelp} /> }}
        />
      </Text>
      <Text>
        {'• '}
        <RichText
          textKey="asset:usd_deposit_how_to_content2"
          values={{ link: t('asset:usd_deposit_how_to_link2') }}
          components={{ 0: <Text tone="link" role="link" onPress={bind} /> }}
        />
      </Text>
    </Screen>
  );
}

const styles = StyleSheet.create({ change: { alignItems: 'center', marginTop: 8 } });
