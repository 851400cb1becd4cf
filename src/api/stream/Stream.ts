import { showSnackBar } from 'kestrova-native-ui';
import { WEBSOCKET_URI } from '@/services/addresses';
import { translate } from '@/services/i18n';
import { updateRecord } from '../records/records';
import type { StreamMessage } from './messages';
import { formatPrice, ratePrices, type PriceItem, type PriceMap } from './prices';
import { PriceStore } from './PriceStore';
import { StreamConnection, type StreamUser } from './StreamConnection';
import { Value } from './Value';

/** The member's buy order that awaits its payment; empty when there is none. */
export type StreamPendingOrder = { id?: string; status?: string; createdAt?: number };

const REFUSED = 3006;

/** What the stream has told, kept for every screen. */
export class Stream {
  prices = new PriceStore();
  pendingBuyOrder = new Value<StreamPendingOrder>({});
  isRefreshing = new Value(false);
  connection: StreamConnection;

  constructor(user: StreamUser, onReturn: () => void) {
    let wasClosed = false;
    this.connection = new StreamConnection(`${WEBSOCKET_URI}/ws`, user, {
      onMessage: (message) => this.#apply(message),
      onOpen: () => {
        this.isRefreshing.set(false);
        if (wasClosed) onReturn();
        wasClosed = false;
      },
      onClose: () => {
        this.isRefreshing.set(false);
        wasClosed = true;
      },
    });
  }

  /** Connects anew when the connection is lost, and says so meanwhile. */
  refresh = () => {
    if (this.connection.connect()) this.isRefreshing.set(true);
  };

  getStatus = () => this.connection.getStatus();

  getPrices = () => this.prices.getPrices();

  getFiatRate = (key: string) => this.prices.get(key)?.avgPrice ?? '1';

  /** For screens that know the order's fate before the stream tells it. */
  setPendingOrderStatus = (status: string) =>
    this.pendingBuyOrder.set({ ...this.pendingBuyOrder.get(), status });

  #apply(message: StreamMessage) {
    const { c: channel, e: event, M: market, pr } = message;
    if (event === 'error') this.#reportError(message);
    else if (channel === 'pricing' && Array.isArray(pr)) this.#applySnapshot(pr);
    else if (channel === 'pricing' && market) this.#applyUpdate(message as PriceItem);
    else if (channel === 'order') this.#applyOrder(message);
    else if (channel === 'index_price') this.#applyRate(message);
  }

  #applySnapshot(items: PriceItem[]) {
    const known = items.filter(({ M }) => M);
    const prices: PriceMap = Object.fromEntries(known.map((item) => [item.M, formatPrice(item)]));
    const currencies = Object.values(prices).map(({ currency = '' }) => currency.toUpperCase());
    updateRecord('availableCurrencies', { currencies: JSON.stringify(currencies) });
    this.prices.merge(prices);
  }

  /** A market enters with a snapshot alone, and what changes no price draws nothing. */
  #applyUpdate(item: PriceItem) {
    const held = this.prices.get(item.M);
    const price = formatPrice(item);
    const changed = held?.bestBuyPrice !== price.bestBuyPrice || held.sellPrice !== price.sellPrice;
    if (held && changed) this.prices.merge({ [item.M]: price });
  }

  #applyRate({ e: event, M: market, p: usdInTwd, T: time }: StreamMessage) {
    if (event === 'snapshot' && market === 'usdtwd' && usdInTwd) {
      this.prices.merge(ratePrices(usdInTwd, time));
    }
  }

  #applyOrder({ e: event, o: orders }: StreamMessage) {
    if (event !== 'snapshot' && event !== 'update') return;
    const order = orders?.[0];
    this.pendingBuyOrder.set({ id: order?.oi, status: order?.S, createdAt: order?.T });
  }

  #reportError({ co: code, E: texts, T: serverTime = 0 }: StreamMessage) {
    const text = texts?.at(-1);
    if (code !== REFUSED || !text) return;
    const message = /invalid nonce/i.test(text)
      ? translate('error:strevan_nonce_invalid', { clientTime: Date.now(), serverTime })
      : text;
    showSnackBar(message, { status: 'error' });
  }
}
