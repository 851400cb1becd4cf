import {
  Alert,
  Amount,
  Card,
  Checkbox,
  MComboRow,
  QoxButton,
  useTheme,
  useTimeNow,
} from 'kestrova-native-ui';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { FIAT_CURRENCY, type FiatCurrency } from '@/api/currency';
import { useTranslate } from '@/services/i18n';
import type { ScreenProps } from '@/services/routes';
import { confirmByCode } from '@/widgets/form/confirmByCode';
import { useAgreement } from '@/widgets/form/useAgreement';
import { AmountRow } from '@/widgets/orders/AmountRow';
import { BankPayout } from '@/widgets/orders/BankPayout';
import { useBankPayout, type Payout } from '@/widgets/orders/payout';
import { Loaded } from '@/widgets/page/Loaded';
import { Screen } from '@/widgets/page/Screen';
import { useOnReturn } from '@/widgets/page/useOnReturn';
import { openReceipt } from '../moveOnce';
import { screenOf, sendWithdrawFiatOTP, useUsdAccount, useWithdrawFiat } from './operations';

type WithdrawDetailProps = {
  fiat: FiatCurrency;
  total: Amount;
  payout: ComponentProps<typeof Loaded<Payout>>['query'];
};

/** Shows which account the money goes to. Nothing is paid out before that stands here. */
function WithdrawDetailScreen({ fiat, total, payout }: WithdrawDetailProps) {
  const t = useTranslate();
  const { palette } = useTheme();
  const now = useTimeNow('YYYY-MM-DD HH:mm:ss');
  // Account and fee may have changed meanwhile.
  useOnReturn(() => void payout.refetch());
  const { bank, fee } = payout.data ?? {};
  const [isAgreed, setIsAgreed] = useAgreement(
    bank?.bankAccountNumber ? [bank.bankCode, bank.bankAccountNumber, fee] : undefined,
  );
  const withdraw = useWithdrawFiat(() => setIsAgreed(false));
  const withdrawFiatInput = { fiat, funds: total.value };

  async function submit() {
    await confirmByCode({
      reconcile: () => withdraw.reconcile(withdrawFiatInput),
      send: () => sendWithdrawFiatOTP(screenOf(fiat), { withdrawFiatInput }),
      ask: () =>
        Alert.ask(t('asset:withdraw_confirmation'), t('asset:withdraw_confirmation_desc'), {
          yes: t('submit'),
        }),
      act: (otpInput) => withdraw(withdrawFiatInput, otpInput),
      onDone: openReceipt,
    });
  }

  return (
    <Screen
      foot={
        <QoxButton
          title={t('confirm')}
          disabled={!isAgreed || !bank?.bankAccountNumber || payout.loading}
          onPress={() => void submit()}
        />
      }
    >
      <Card backgroundColor={palette.secondaryBgColor}>
        <View style={styles.card}>
          <AmountRow label={t('trade:amount')} amount={total.toString()} currency={fiat} />
          <MComboRow label={t('trade:order_time')} value={now} />
          <Loaded query={payout}>
            {(known) => <BankPayout {...known} feeLabel="transaction:fee" />}
          </Loaded>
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

export function TWDWithdrawDetailScreen({ route }: ScreenProps<'TWDWithdrawDetail'>) {
  const total = new Amount(route.params.funds, 'TWD', FIAT_CURRENCY.TWD.precision);
  return <WithdrawDetailScreen fiat="TWD" total={total} payout={useBankPayout(total, true)} />;
}

/** Nothing is charged for what goes to the member's account at the partner bank. */
export function USDWithdrawDetailScreen({ route }: ScreenProps<'USDWithdrawDetail'>) {
  const total = new Amount(route.params.funds, 'USD', FIAT_CURRENCY.USD.precision);
  const { data: bank, ...query } = useUsdAccount(screenOf('USD'));
  const payout = { ...query, data: bank && { bank, fee: '0', net: total } };
  return <WithdrawDetailScreen fiat="USD" total={total} payout={payout} />;
}

const styles = StyleSheet.create({ card: { padding: 16 } });
