import { NavigationService } from '@/services/navigation';

type Paid = { id: string; confirmUrl: string | null; cancelUrl: string | null };

/** The receipt of a payment returns to the merchant by itself, unless the payment was opened inside the app. */
export const openReceipt = ({ id, confirmUrl, cancelUrl }: Paid, isFromQrcode?: boolean) =>
  NavigationService.navigate('HistoryZuvioCustomerPaymentTransactionDetailModal', {
    transactionId: id,
    confirmUrl,
    cancelUrl,
    isFromQrcode,
  });
