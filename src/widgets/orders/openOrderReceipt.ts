import { NavigationService } from '@/services/navigation';

/**
 * Opens an order's receipt in place of a screen that shows the order as pending. Who learns first that the order has
 * moved on differs from time to time, and each may call: the receipt that is open already stays.
 */
export function openOrderReceipt(orderId: string) {
  const page = NavigationService.getActivePageName();
  if (page === 'PendingOrderModal') {
    NavigationService.replace('HistoryTokenOrderDetailModal', { orderId });
    return;
  }
  if (page === 'HistoryTokenOrderDetail') NavigationService.back();
  NavigationService.navigate('HistoryTokenOrderDetailModal', { orderId });
}
