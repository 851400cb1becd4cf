import { isFiat, type FiatCurrency } from '@/api/currency';
import { BANK_ACCOUNT_STATUS, type User } from '@/api/profile';
import { NavigationService } from '@/services/navigation';
import { askForSecondFactor, goToMemberTypeScreen, handleKYC, STAGE } from '@/widgets/guards';

const { navigate } = NavigationService;

/** `usdBankAccount` is only sure to be there for actions in USD. */
type Member = Pick<User, 'accountLevel' | 'isCorporate' | 'appTwoFactorSetup' | 'usdBankAccount'>;

/** Companies send with codes of an authenticator app only. */
const lacksApp = ({ isCorporate, appTwoFactorSetup }: Member) => isCorporate && !appTwoFactorSetup;

/** What moves in USD goes through the member's own account at the partner bank. */
function openFiat(fiat: FiatCurrency, member: Member, open: Record<FiatCurrency, () => void>) {
  const isBound = member.usdBankAccount?.status === BANK_ACCOUNT_STATUS.VERIFIED;
  if (fiat === 'TWD' || isBound) open[fiat]();
  else navigate('BindUnionBankModal', { screen: 'BindUnionBank' });
}

/** Each leads to where the member does it, or to the first step that is still missing. */
export function receive(currency: string, member: Member) {
  const required = isFiat(currency) ? STAGE.CAN_TRADE_AND_ABOVE : STAGE.CAN_RECEIVE_AND_SEND;
  if (member.accountLevel < required) goToMemberTypeScreen();
  else if (isFiat(currency)) {
    openFiat(currency, member, {
      TWD: () => navigate('TWDDepositModal'),
      USD: () => navigate('USDDepositModal'),
    });
  } else navigate('ReceiveModal', { screen: 'Receive', params: { currency } });
}

export function send(currency: string, member: Member) {
  if (lacksApp(member)) void askForSecondFactor('asset:corporate_2fa_warning');
  else if (member.accountLevel < STAGE.CAN_RECEIVE_AND_SEND) goToMemberTypeScreen();
  else navigate('SendModal', { screen: 'Contact', params: { currency } });
}

export function withdraw(fiat: FiatCurrency, member: Member) {
  if (lacksApp(member)) void askForSecondFactor('asset:corporate_2fa_warning_for_withdrawal');
  else if (member.accountLevel < STAGE.CAN_RECEIVE_AND_SEND) goToMemberTypeScreen();
  else if (member.accountLevel < STAGE.CAN_TRADE_AND_ABOVE) handleKYC();
  else {
    openFiat(fiat, member, {
      TWD: () => navigate('TWDWithdrawModal', { screen: 'TWDWithdraw' }),
      USD: () => navigate('USDWithdrawModal', { screen: 'USDWithdraw' }),
    });
  }
}

export const trade = (currency: string) =>
  navigate('MarketTab', { screen: 'MarketDetail', params: { currency } });
