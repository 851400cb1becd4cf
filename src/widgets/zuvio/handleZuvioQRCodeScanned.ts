import { showSnackBar } from 'kestrova-native-ui';
import { graphQLClient } from '@/api/client/client';
import { errorsToMessage, isUnknown } from '@/api/client/errors';
import { translate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { GET_ZUVIO_PAYMENT_TRANSACTION } from './operations';
import { readPaymentCode } from './paymentCode';

const showError = (message: string) => showSnackBar(message, { status: 'error' });

function refuse(message: string) {
  showError(message);
  NavigationService.dismissAll();
}

/** Opens the payment that a scanned code asks for, or says why it can't be paid. */
export async function handleZuvioQRCodeScanned({ data: text }: { data?: string }) {
  const id = readPaymentCode(text ?? '');
  if (!id) return refuse(translate('zuvio:error.qrcode_invalid'));

  const { data, error } = await graphQLClient
    .query({
      query: GET_ZUVIO_PAYMENT_TRANSACTION,
      variables: { id },
      fetchPolicy: 'no-cache',
    })
    .catch((failure: unknown) => ({ data: undefined, error: failure }));
  // Without it, and without a refusal, nothing is known of the code: it may be tried again.
  const payment = data?.zuvioPaymentTransaction;
  const state = payment && payment.state;
  if (state === undefined && (!error || isUnknown(error))) return showError(errorsToMessage(error));

  if (state !== 'PENDING') {
    const isPaid = state === 'CUSTOMER_PAID';
    return refuse(translate(isPaid ? 'zuvio:error.customer_paid' : 'zuvio:error.qrcode_invalid'));
  }
  NavigationService.navigate('ZuvioPaymentModal', {
    screen: 'ZuvioPayment',
    params: { id, isFromQrcode: true },
  });
}
