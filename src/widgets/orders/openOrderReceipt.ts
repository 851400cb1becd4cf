import { NavigationService } from '@/services/navigation';

/**
 * Opens an order's receipt in place of a screen that shows the order as pending. Several callers notice that the order
 * has moved on, in any order: a receipt that is open already stays.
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
