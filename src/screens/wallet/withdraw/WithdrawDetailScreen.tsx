import {
  Alert,
  Amount,
  Card,
  Checkbox,
  MComboRow,
  QoxButton,
  Text,
  useTheme,
  useTimeNow,
} from 'kestrova-native-ui';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FIAT_CURRENCY, type FiatCurrency } from '@/api/currency';
import { useUserProfiles } from '@/api/profile';
import { useTranslate } from '@/services/i18n';
import type { ScreenProps } from '@/services/routes';
import { confirmByCode } from '@/widgets/form/confirmByCode';
import { DepositSummary } from '@/widgets/orders/DepositSummary';
import { Screen } from '@/widgets/page/Screen';
import { openReceipt } from '../moveOnce';
import { screenOf, sendWithdrawFiatOTP, useWithdrawFiat } from './documents';
import { UsdSummary } from './parts/UsdSummary';

type WithdrawDetailProps = { fiat: FiatCurrency; funds: string };

/** Shows which account the money goes to. */
function WithdrawDetailScreen({ fiat, funds }: WithdrawDetailProps) {
  const t = useTranslate();
  const { palette } = useTheme();
  const { data, loading } = useUserProfiles();
  const { twoFactorType, withdrawalBankAccount, usdBankAccount } = data.user;
  const { bankAccountNumber } = fiat === 'TWD' ? withdrawalBankAccount : usdBankAccount;
  const now = useTimeNow('YYYY-MM-DD HH:mm:ss');
  const [isAgreed, setIsAgreed] = useState(false);
  const withdraw = useWithdrawFiat(() => setIsAgreed(false));
  const total = new Amount(funds, fiat, FIAT_CURRENCY[fiat].precision);
  const withdrawFiatInput = { fiat, funds };

  const submit = () =>
    confirmByCode({
      factor: twoFactorType,
      send: () => sendWithdrawFiatOTP(screenOf(fiat), { withdrawFiatInput }),
      ask: () =>
        Alert.ask(t('asset:withdraw_confirmation'), t('asset:withdraw_confirmation_desc'), {
          yes: t('submit'),
        }),
      act: (otpInput) => withdraw({ withdrawFiatInput, otpInput }),
      onDone: openReceipt,
    });

  return (
    <Screen
      foot={
        <QoxButton
          title={t('confirm')}
          disabled={!isAgreed || loading || !bankAccountNumber}
          onPress={() => void submit()}
        />
      }
    >
      <Card backgroundColor={palette.secondaryBgColor}>
        <View style={styles.card}>
          <MComboRow
            label={t('trade:amount')}
            valueView={
              <Text size="figure" style={styles.amount}>
                {total.toStringWithUnit()}
              </Text>
            }
          />
          <MComboRow label={t('trade:order_time')} value={now} />
          {fiat === 'TWD' ? (
            <DepositSummary depositTo="ATM" total={total} hasFee />
          ) : (
            <UsdSummary total={total} />
          )}
        </View>
      </Card>
      <Checkbox
        variant="warning"
        value={isAgreed}
        onSelect={setIsAgreed}
        label={t(fiat === 'TWD' ? 'asset:withdraw_agreement' : 'asset:usd_withdraw_agreement')}
      />
    </Screen>
  );
}

export const TWDWithdrawDetailScreen = ({ route }: ScreenProps<'TWDWithdrawDetail'>) => (
  <WithdrawDetailScreen fiat="TWD" {...route.params} />
);

export const USDWithdrawDetailScreen = ({ route }: ScreenProps<'USDWithdrawDetail'>) => (
  <WithdrawDetailScreen fiat="USD" {...route.params} />
);

const styles = StyleSheet.create({ card: { padding: 16 }, amount: { textAlign: 'right' } });
