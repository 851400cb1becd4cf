import { showSnackBar } from 'kestrova-native-ui';
import { WEBSOCKET_URI } from '@/services/addresses';
import { translate } from '@/services/i18n';
import { updateRecord } from '../records/records';
import type { PriceMap } from './prices';
import { PriceStore } from './PriceStore';
import { readMessage } from './readMessage';
import { StreamConnection, type StreamUser } from './StreamConnection';
import { Value } from './Value';

/** The member's buy order that awaits its payment; empty when there is none. */
export type StreamPendingOrder = { id?: string; status?: string; createdAt?: number };

type Listeners = {
  /** The connection stands again after it was lost. */
  onReturn: () => void;
  /** The server doesn't know the member, who may have to sign in again. */
  onRefused: () => void;
};

/** A member hears of refusals once there are so many in a row. */
const SHOWN_REFUSAL = 3;

/** What the stream has told, kept for every screen. */
export class Stream {
  prices = new PriceStore();
  pendingBuyOrder = new Value<StreamPendingOrder>({});
  isRefreshing = new Value(false);
  connection: StreamConnection;
  #onRefused: () => void;
  /** In a row, since there were prices. */
  #refusals = 0;

  constructor(user: StreamUser, { onReturn, onRefused }: Listeners) {
    this.#onRefused = onRefused;
    let wasClosed = false;
    this.connection = new StreamConnection(`${WEBSOCKET_URI}/ws`, user, {
      onMessage: (text) => this.#apply(text),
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

  getFiatRate = (key: string) => this.prices.get(key)?.avgPrice;

  /** For screens that know the order's fate before the stream tells it. */
  setPendingOrderStatus = (status: string) =>
    this.pendingBuyOrder.set({ ...this.pendingBuyOrder.get(), status });

  #apply(text: string) {
    const message = readMessage(text);
    switch (message?.type) {
      case 'snapshot':
        this.#refusals = 0;
        this.#rememberCurrencies(message.prices);
        this.prices.merge(message.prices);
        break;
      case 'update':
        this.#update(message.prices);
        break;
      case 'rate':
        this.prices.merge(message.prices);
        break;
      case 'order': {
        const { id, status, createdAt } = message;
        this.pendingBuyOrder.set({ id, status, createdAt });
        break;
      }
      case 'refusal':
        this.#signOnAgain(message);
        break;
      case 'error':
        // A token that has run out or was revoked: without it no prices come, and nothing else would tell.
        this.#onRefused();
    }
  }

  #rememberCurrencies(prices: PriceMap) {
    const currencies = Object.values(prices).map(({ currency }) => currency?.toUpperCase());
    updateRecord('availableCurrencies', { currencies: JSON.stringify(currencies) });
  }

  /** A market enters with a snapshot alone, and what changes no price draws nothing. */
  #update(prices: PriceMap) {
    for (const [market, price] of Object.entries(prices)) {
      const held = this.prices.get(market);
      const changed =
        held?.bestBuyPrice !== price.bestBuyPrice || held?.sellPrice !== price.sellPrice;
      if (held && changed) this.prices.merge({ [market]: price });
    }
  }

  /**
   * The connection that follows signs on anew. It mostly helps: two tabs may have signed with the same nonce, and a
   * token that has run out is replaced as soon as the server is asked for anything.
   */
  #signOnAgain({ text, serverTime }: { text: string; serverTime: string }) {
    const isNonce = /invalid nonce/i.test(text);
    this.#refusals += 1;
    if (this.#refusals === 1 && !isNonce) this.#onRefused();
    if (this.#refusals === SHOWN_REFUSAL) {
      const clocks = { clientTime: Date.now(), serverTime };
      const message = isNonce ? translate('error:strevan_nonce_invalid', clocks) : text;
      showSnackBar(message, { status: 'error' });
    }
    this.connection.close();
  }
}
