import { LoadingSpinner } from 'kestrova-native-ui';
import { useEffect } from 'react';
import { isWebAddress } from '@/services/webAddress';
import { openUrl } from '@/widgets/links/openUrl';
import { PAYMENT_STATE } from './rules';

/** Time to read how the payment has ended. */
const LEAVING_MS = 1000;

type Ended = { state?: string | null; confirmUrl?: string | null; cancelUrl?: string | null };

function returnAddress({ state, confirmUrl, cancelUrl }: Ended) {
  if (state === PAYMENT_STATE.CUSTOMER_PAID) return confirmUrl;
  return state === PAYMENT_STATE.CANCELLED ? cancelUrl : undefined;
}

/** Sends the payer on to the site where they have bought something, unless they leave before. */
export function useReturnToMerchant(payment?: Ended) {
  const address = payment && returnAddress(payment);
  useEffect(() => {
    if (!address || !isWebAddress(address)) return;
    LoadingSpinner.show();
    const timer = setTimeout(() => {
      LoadingSpinner.hide();
      void openUrl(address, { isRedirect: true });
    }, LEAVING_MS);
    return () => {
      clearTimeout(timer);
      LoadingSpinner.hide();
    };
  }, [address]);
}
