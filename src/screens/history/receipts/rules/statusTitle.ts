import { hasText, type Translate } from '@/services/i18n';
import { statusText } from '../../rules/status';

type Titles = 'order_BUY_status_title' | 'order_SELL_status_title' | 'transaction_status_title';

/** A record's state as a headline. One that has none of its own is told by its plain word. */
export function statusTitle(t: Translate, titles: Titles, status: string | null | undefined) {
  const title = `${titles}:${status}`;
  return hasText(title) ? t(title) : statusText(t, status);
}
