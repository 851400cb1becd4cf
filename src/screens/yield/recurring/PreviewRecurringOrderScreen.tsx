import {
  Card,
  MComboRow,
  QoxButton,
  Separator,
  showSnackBar,
  Text,
  useTheme,
} from 'kestrova-native-ui';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { exactText } from '@/api/money/amountText';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import type { ScreenProps } from '@/services/routes';
import { blocking, useSubmit } from '@/widgets/form/useSubmit';
import { AmountRow } from '@/widgets/orders/AmountRow';
import { Screen } from '@/widgets/page/Screen';
import { Agreement } from '../parts/Agreement';
import { useCreatePlan } from './operations';
import { paymentText, scheduleText } from './texts';

/** Shows a plan before it begins, to be agreed to. */
export function PreviewRecurringOrderScreen({ route }: ScreenProps<'PreviewRecurringOrder'>) {
  const { buyCurrency, spendCurrency, frequencyType, frequencyValue, funds } = route.params;
  const t = useTranslate();
  const { palette } = useTheme();
  const [isAgreed, setIsAgreed] = useState(false);
  const create = useCreatePlan(() => setIsAgreed(false));
  const market = `${buyCurrency}${spendCurrency}`.toLowerCase();
  const { submit, isSubmitting } = useSubmit(async () => {
    const plan = await blocking(create({ market, frequencyType, frequencyValue, funds }));
    if (!plan) return;
    // The member may have gone back already while it was sent.
    if (NavigationService.getActivePageName() === 'PreviewRecurringOrder') {
      NavigationService.dismissAll();
    }
    showSnackBar(t('recurring_requests:created_message'), { status: 'success' });
  });

  return (
    <Screen
      foot={
        <View style={styles.foot}>
          <Text size="small" style={styles.fill}>
            {t('recurring_requests:preview.cancel_tip')}
          </Text>
          <QoxButton
            title={t('recurring_requests:preview.submit_request')}
            disabled={!isAgreed || isSubmitting}
            style={styles.fill}
            onPress={() => void submit()}
          />
        </View>
      }
    >
      <Card backgroundColor={palette.secondaryBgColor}>
        <View style={styles.card}>
          <AmountRow
            label={t('recurring_requests:amount_per_order')}
            amount={exactText(funds)}
            currency={spendCurrency}
          />
          <MComboRow
            label={t('recurring_requests:preview.action')}
            value={`${t('recurring_requests:buy')} ${buyCurrency}`}
          />
          <Separator variant="narrow" />
          <MComboRow
            label={t('recurring_requests:payment_method')}
            value={paymentText(t, spendCurrency)}
          />
          <MComboRow
            label={t('recurring_requests:frequency')}
            value={scheduleText(t, { frequencyType, frequencyValue })}
          />
        </View>
      </Card>
      <Agreement
        value={isAgreed}
        onSelect={setIsAgreed}
        tone="strong"
        textKey="recurring_requests:preview.agreement"
        values={{ tos: t('recurring_requests:preview.tos') }}
        path="recurring_requests:tou_path"
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  card: { padding: 16 },
  foot: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  fill: { flex: 1 },
});
