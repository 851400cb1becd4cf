import { Alert, LoadingSpinner, showSnackBar } from 'kestrova-native-ui';
import { errorsToMessage } from '@/api/client/errors';
import { getBankPrerequisites } from '@/api/profile';
import { translate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { askForSecondFactor } from './secondFactor';

async function askToSeeOrder(orderId: string) {
  const [title, message] = [
    translate('order:pending_order_exist_alert_title'),
    translate('error:has_pending_order'),
  ];
  const answers = {
    yes: translate('order:pending_order_exist_view_order'),
    no: translate('common:ok'),
  };
  if (await Alert.ask(title, message, answers)) {
    NavigationService.navigate('PendingOrderModal', { orderId });
  }
}

/** Whether the member may bind another bank account now. What stands in the way is told, the first thing only. */
export async function handleBankPrerequisite() {
  LoadingSpinner.show();
  try {
    const { hasMFA, hasBasicInfo, pendingBuyOrder } = await getBankPrerequisites().finally(
      LoadingSpinner.hide,
    );
    if (!hasMFA) void askForSecondFactor();
    else if (!hasBasicInfo) Alert.alert(translate('error:no_identity_information'));
    else if (pendingBuyOrder) void askToSeeOrder(pendingBuyOrder.id);
    else return true;
  } catch (error) {
    showSnackBar(errorsToMessage(error), { status: 'error' });
  }
  return false;
}
