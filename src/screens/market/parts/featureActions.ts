import { useUserProfilesCache } from '@/api/profile';
import { useAuth } from '@/api/records/session';
import { useTranslate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { goToMemberTypeScreen, openSignIn, STAGE } from '@/widgets/guards';
import { handleZuvioQRCodeScanned } from '@/widgets/zuvio/handleZuvioQRCodeScanned';

/** What the shortcuts below the market's header do for whoever presses them. */
export function useFeatureActions() {
  const t = useTranslate();
  const { isAuth } = useAuth();
  const { data, loading } = useUserProfilesCache();
  const level = data.user.accountLevel ?? STAGE.GUEST;

  const signedIn = (action: () => void) => () => (isAuth ? action() : openSignIn());
  // A profile that is on its way stops nobody at the till: the screens behind ask for the level themselves.
  const isBarred = !loading && level < STAGE.CAN_RECEIVE_AND_SEND;
  const verified = (action: () => void) =>
    signedIn(() => (isBarred ? goToMemberTypeScreen() : action()));

  return {
    isAgent: data.user.isZuvioAgent === true,
    openRecurringOrders: signedIn(() =>
      NavigationService.navigate('RecurringRequestModal', { screen: 'RecurringRequests' }),
    ),
    scanToPay: verified(() =>
      NavigationService.navigate('QRCodeScannerModal', {
        title: t('zuvio:scan_qr_code'),
        handleBarCodeScanned: (code) => void handleZuvioQRCodeScanned(code),
      }),
    ),
    collectPayment: verified(() => NavigationService.navigate('CollectPaymentModal')),
  };
}
