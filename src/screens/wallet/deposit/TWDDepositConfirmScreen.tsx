import {
  Card,
  Checkbox,
  formatDecimal,
  HeaderButtons,
  MComboRow,
  QoxButton,
  Separator,
  showSnackBar,
  useTheme,
} from 'kestrova-native-ui';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { blocking, useSubmit } from '@/widgets/form/useSubmit';
import { AmountRow } from '@/widgets/orders/AmountRow';
import { Screen } from '@/widgets/page/Screen';
import { useTopUp } from './operations';

type Props = { route: { params: { amount: string } } };

/** Has the member confirm that TWD are pulled out of the bound LINE Bank account. No route leads here yet. */
export function TWDDepositConfirmScreen({ route }: Props) {
  const { amount } = route.params;
  const t = useTranslate();
  const { palette } = useTheme();
  const [isAgreed, setIsAgreed] = useState(false);
  const topUp = useTopUp(() => setIsAgreed(false));
  const { submit, isSubmitting } = useSubmit(async () => {
    const deposit = await blocking(topUp(amount));
    if (deposit && 'success' in deposit && !deposit.success) {
      showSnackBar(deposit.responseMessage ?? t('something_wrong'), { status: 'error' });
    } else if (deposit?.id) {
      NavigationService.replace('HistoryTokenTransactionDetailModal', {
        transactionId: deposit.id,
      });
    }
  });
  return (
    <Screen
      header={{
        title: t('asset:twd_deposit.deposit_confirmation'),
        headerRight: () => (
          <HeaderButtons>
            <HeaderButtons.Item title={t('discard')} onPress={NavigationService.back} />
          </HeaderButtons>
        ),
      }}
      foot={
        <QoxButton
          title={t('asset:twd_deposit.confirm')}
          disabled={!isAgreed || isSubmitting}
          onPress={() => void submit()}
        />
      }
    >
      <Card backgroundColor={palette.secondaryBgColor}>
        <View style={styles.card}>
          <AmountRow label={t('trade:amount')} amount={formatDecimal(amount, 0)} currency="TWD" />
          <Separator variant="narrow" />
          <MComboRow label={t('trade:deposit_to')} value={t('trade:payment_type_TWD_BALANCE')} />
          <MComboRow label={t('history:from')} value={t('payment_methods:line_bank')} />
        </View>
      </Card>
      <Checkbox
        variant="large"
        value={isAgreed}
        onSelect={setIsAgreed}
        label={t('asset:twd_deposit.agreement')}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({ card: { padding: 16 } });
