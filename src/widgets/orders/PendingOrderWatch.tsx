import { useEffect } from 'react';
import { useStream } from '@/api/stream/StreamProvider';
import { openOrderReceipt } from './openOrderReceipt';

/**
 * Opens the receipt of the member's buy order the moment it no longer awaits its payment, on any screen. An order that
 * is first seen in another state is old news.
 */
export function PendingOrderWatch() {
  const { pendingBuyOrder } = useStream();
  useEffect(() => {
    let isWaiting = false;
    function follow() {
      const { id, status } = pendingBuyOrder.get();
      const wasWaiting = isWaiting;
      isWaiting = status === 'pending';
      if (wasWaiting && !isWaiting && id) openOrderReceipt(id);
    }
    follow();
    return pendingBuyOrder.subscribe(follow);
  }, [pendingBuyOrder]);
  return null;
}
