import { hasText, type Translate } from '@/services/i18n';

type Titles = 'order_BUY_status_title' | 'order_SELL_status_title' | 'transaction_status_title';

/** A record's state as a headline. One that has none of its own is told by its plain word. */
export function statusTitle(t: Translate, titles: Titles, status: string | null) {
  const title = `${titles}:${status}` as const;
  return t(hasText(title) ? title : `status:${status}`);
}
