import { Alert, HeaderButtons, QoxButton, showSnackBar, Text } from 'kestrova-native-ui';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import type { ScreenProps } from '@/services/routes';
import { blocking, useSubmit } from '@/widgets/form/useSubmit';
import { Loaded } from '@/widgets/page/Loaded';
import { Screen } from '@/widgets/page/Screen';
import { useOnReturn } from '@/widgets/page/useOnReturn';
import { terminatePlan, usePlan } from './operations';
import { PlanReceipt } from './parts/PlanReceipt';

const ENDABLE = ['running', 'failing'];

/** One plan with all that has come of it, and the way to end it. */
export function RecurringOrderDetailScreen({ route }: ScreenProps<'RecurringOrderDetail'>) {
  const { sn, modal } = route.params;
  const t = useTranslate();
  const query = usePlan('RecurringOrderDetailScreen', { sn });
  useOnReturn(() => void query.refetch());
  const { submit, isSubmitting } = useSubmit(async () => {
    const title = t('recurring_requests:detail.terminate_order');
    const isSure = await Alert.ask(title, t('recurring_requests:detail.terminate_content'), {
      yes: t('recurring_requests:detail.terminate'),
      isDestructive: true,
    });
    if (!isSure) return;
    if (!(await blocking(terminatePlan('RecurringOrderDetailScreen', { sn })))) {
      // It may have ended all the same, now or before.
      void query.refetch();
      return;
    }
    if (NavigationService.getActivePageName() === 'RecurringOrderDetail') NavigationService.back();
    showSnackBar(t('recurring_requests:detail.terminated_message'), { status: 'success' });
  });

  return (
    <Screen
      header={{
        headerRight: () => (
          <HeaderButtons>
            <HeaderButtons.Item
              title={t('recurring_requests:orders')}
              onPress={() => NavigationService.navigate('HistoryModal', { screen: 'History' })}
            />
          </HeaderButtons>
        ),
      }}
    >
      <Loaded query={query}>
        {(plan) => (
          <>
            <PlanReceipt plan={plan} />
            {modal && <Text size="small">{t('recurring_requests:created_notice')}</Text>}
            {ENDABLE.includes(plan.state ?? '') && (
              <QoxButton
                title={t('recurring_requests:detail.terminate_order')}
                disabled={isSubmitting}
                onPress={() => void submit()}
              />
            )}
          </>
        )}
      </Loaded>
    </Screen>
  );
}
