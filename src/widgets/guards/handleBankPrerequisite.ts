import { Alert } from 'kestrova-native-ui';
import { outcomeOf } from '@/api/operations/mutation';
import { getBankPrerequisites, getUser } from '@/api/profile';
import { getBankAccountStatus, isSubmitted } from '@/api/profile/verification';
import { translate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { blocking } from '../form/useSubmit';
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

/** Whether the member may bind another bank account now; tells the first reason if not. */
export async function handleBankPrerequisite() {
  const known = await blocking(outcomeOf(getBankPrerequisites()));
  if (!known) return false;
  const { hasMFA, hasBasicInfo, pendingBuyOrder } = known;
  if (!hasMFA) void askForSecondFactor();
  else if (!hasBasicInfo) Alert.alert(translate('error:no_identity_information'));
  else if (pendingBuyOrder) void askToSeeOrder(pendingBuyOrder.id);
  else return true;
  return false;
}

/** Leads to the account that payouts in TWD go to or, while there is none, to its form. */
export async function openBankAccount() {
  const user = await blocking(outcomeOf(getUser({ needs: ['withdrawalBankAccount'] })));
  if (!user) return;
  const isIn = isSubmitted(getBankAccountStatus(user.withdrawalBankAccount.status));
  if (isIn || (await handleBankPrerequisite())) {
    const screen = isIn ? 'BankAccount' : 'BankVerification';
    NavigationService.navigate('MemberTypeModal', { screen });
  }
}
