import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { WebSocketServer, type WebSocket } from 'ws';
import { IGNORED, signer, type SignedMessage } from './auth/signature.ts';
import { Refusal, type Account, type Brokerage, type OrderState } from './brokerage.ts';
import { feedOf } from './market/feed.ts';
import { ALL_COINS, LISTED_COINS, usdInTwd } from './market/prices.ts';
import { pendingOrder } from './trade/orders.ts';

const BEAT = 100;
const FIATS = ['twd', 'usd'];

export interface Ticks {
  /** How many markets there are in each fiat. */
  markets: number;
  /** How often each of them changes in a second; ten times at most. */
  perSecond: number;
}

interface Listener {
  send: (message: object) => void;
  channels: Set<string>;
  account?: Account;
}

type Message =
  | ({ action: 'auth'; filters: string[] } & SignedMessage)
  | {
      action: 'sub' | 'unsub';
      subscriptions: { channel: string; market: string }[];
      combineSnapshots?: boolean;
    };

const orderOf = ({ id, status, createdAt }: OrderState) => ({
  oi: id,
  S: status.toLowerCase(),
  T: createdAt,
});

/** Tells prices and orders over sockets. */
export function openStream(getBrokerage: () => Brokerage, { markets, perSecond }: Ticks) {
  const server = new WebSocketServer({ noServer: true });
  const listeners = new Set<Listener>();
  const coins = (markets > LISTED_COINS.length ? ALL_COINS : LISTED_COINS).slice(0, markets);

  /** Each channel opens with how things stand. */
  function subscribe({ send, channels, account }: Listener, channel: string, isCombined = true) {
    const [c, market = ''] = channel.split('.');
    const snapshot = { c, e: 'snapshot', T: Date.now() };
    if (c === 'pricing' && FIATS.includes(market)) {
      const feeds = coins.map((coin) => feedOf(coin, market));
      const snapshots = isCombined ? [feeds] : feeds.map((feed) => [feed]);
      for (const pr of snapshots) send({ ...snapshot, pr });
    } else if (c === 'order' && account) {
      const order = pendingOrder(account);
      send({ ...snapshot, o: order ? [orderOf(order)] : [] });
    } else if (channel === 'index_price.usdtwd') {
      send({ ...snapshot, M: market, p: usdInTwd() });
    } else {
      throw new Refusal(IGNORED, `Unknown channel ${channel}`);
    }
    channels.add(channel);
  }

  function receive(listener: Listener, message: Message) {
    if (message.action === 'auth') {
      listener.account = signer(getBrokerage(), message);
      for (const channel of message.filters) subscribe(listener, channel);
      return;
    }
    for (const { channel, market } of message.subscriptions) {
      const name = `${channel}.${market.replace('all_', '')}`;
      if (message.action === 'unsub') listener.channels.delete(name);
      else subscribe(listener, name, message.combineSnapshots);
    }
  }

  function connect(socket: WebSocket) {
    const send = (message: object) => socket.send(JSON.stringify(message));
    const listener: Listener = { send, channels: new Set() };
    listeners.add(listener);
    socket.on('error', () => socket.terminate());
    socket.on('close', () => listeners.delete(listener));
    socket.on('message', (data: Buffer) => {
      try {
        receive(listener, JSON.parse(data.toString()));
      } catch (error) {
        const { code, message } =
          error instanceof Refusal ? error : new Refusal(IGNORED, 'Malformed');
        send({ e: 'error', co: code, E: [message], T: Date.now() });
      }
    });
  }

  const readersOf = (channel: string) =>
    [...listeners].filter(({ channels }) => channels.has(channel));

  function tellOrder(account: Account, order: OrderState) {
    const message = { c: 'order', e: 'update', o: [orderOf(order)], T: Date.now() };
    const readers = readersOf('order').filter((listener) => listener.account === account);
    for (const { send } of readers) send(message);
  }

  const ticking = setInterval(() => {
    const changed = coins.filter(() => Math.random() < (perSecond * BEAT) / 1000);
    for (const fiat of FIATS) {
      const readers = readersOf(`pricing.${fiat}`);
      if (readers.length === 0) continue;
      for (const coin of changed) {
        const message = { c: 'pricing', e: 'update', ...feedOf(coin, fiat) };
        for (const { send } of readers) send(message);
      }
    }
  }, BEAT);

  const cut = () => server.clients.forEach((socket) => socket.terminate());

  return {
    accept: (request: IncomingMessage, socket: Duplex, head: Buffer) =>
      server.handleUpgrade(request, socket, head, connect),
    tellOrder,
    cut,
    close() {
      clearInterval(ticking);
      cut();
    },
  };
}
