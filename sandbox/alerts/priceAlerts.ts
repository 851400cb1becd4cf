import { randomUUID } from 'node:crypto';
import {
  kept,
  Refusal,
  type Area,
  type Brokerage,
  type Call,
  type Language,
} from '../brokerage.ts';
import { send } from '../letters.ts';
import { pricesOf } from '../market/prices.ts';
import type { FiatCurrency } from '../schema.types.d.ts';
import { devicesOf } from './devices.ts';

const MOST = 20;
const LOOK_EVERY = 1000;

interface PriceAlert {
  id: string;
  pushToken: string;
  baseCurrency: string;
  quoteCurrency: FiatCurrency;
  type: string;
  price: string;
  createdAt: number;
  /** Whether the price was below the alert's when that was set: it is reached once this is no longer so. */
  isBelow: boolean;
}

/** The alerts of all devices, newest first. */
const alertsOf = kept<Brokerage, PriceAlert[]>(() => []);

type Watched = Pick<PriceAlert, 'baseCurrency' | 'quoteCurrency' | 'type' | 'price'>;

function isBelow({ baseCurrency, quoteCurrency, type, price }: Watched) {
  const { buy, sell } = pricesOf(baseCurrency, quoteCurrency);
  return Number(type === 'BUY' ? buy[0]!.price : sell) < Number(price);
}

/** Tells a device that a price was reached, once. */
function fire(brokerage: Brokerage, alert: PriceAlert, language: Language) {
  const alerts = alertsOf(brokerage);
  alerts.splice(alerts.indexOf(alert), 1);
  const { pushToken, baseCurrency, quoteCurrency, type, price } = alert;
  const side = type === 'BUY' ? { en: 'buy', zh: '買入' } : { en: 'sell', zh: '賣出' };
  const text = {
    en: `The ${side.en} price of ${baseCurrency} has reached ${price} ${quoteCurrency}.`,
    'zh-TW': `${baseCurrency} 的${side.zh}價格已到達 ${price} ${quoteCurrency}。`,
  };
  send({ brokerage, language }, { to: pushToken, kind: 'push', text });
}

function look(brokerage: Brokerage, isReached: (alert: PriceAlert) => boolean) {
  for (const alert of alertsOf(brokerage).filter(isReached)) {
    const device = devicesOf(brokerage).get(alert.pushToken);
    if (device?.targetPriceAlert) fire(brokerage, alert, device.language);
  }
}

const watched = new WeakSet<Brokerage>();

/** Looks at the prices for as long as somebody waits for one. */
function watch(brokerage: Brokerage) {
  if (watched.has(brokerage) || alertsOf(brokerage).length === 0) return;
  watched.add(brokerage);
  setTimeout(() => {
    look(brokerage, (alert) => isBelow(alert) !== alert.isBelow);
    watched.delete(brokerage);
    watch(brokerage);
  }, LOOK_EVERY).unref();
}

function alertOf({ brokerage }: Call, pushToken: string, id: string) {
  const found = alertsOf(brokerage).find(
    (alert) => alert.id === id && alert.pushToken === pushToken,
  );
  if (!found) throw new Refusal(404, 'This alert is no longer set.', '此到價通知已不存在。');
  return found;
}

export const priceAlerts: Area = {
  Query: {
    allTargetPriceAlert: ({ pushToken }, { brokerage }) =>
      alertsOf(brokerage).filter((alert) => alert.pushToken === pushToken),
  },
  Mutation: {
    createTargetPriceAlert({ targetPriceAlertInput: input }, { brokerage }) {
      const alerts = alertsOf(brokerage);
      if (alerts.filter(({ pushToken }) => pushToken === input.pushToken).length >= MOST) {
        throw new Refusal(
          6001,
          `You can set up to ${MOST} alerts.`,
          `最多可設定 ${MOST} 個到價通知。`,
        );
      }
      const alert = {
        ...input,
        id: randomUUID(),
        createdAt: Date.now(),
        isBelow: isBelow(input),
      };
      alerts.unshift(alert);
      watch(brokerage);
      return alert;
    },
    updateTargetPriceAlert({ targetPriceAlertInput: { pushToken, id, type, price } }, call) {
      const alert = Object.assign(alertOf(call, pushToken, id), { type, price });
      alert.isBelow = isBelow(alert);
      return alert;
    },
    deleteTargetPriceAlert({ targetPriceAlertInput: { pushToken, id } }, call) {
      const alerts = alertsOf(call.brokerage);
      alerts.splice(alerts.indexOf(alertOf(call, pushToken, id)), 1);
      return true;
    },
  },
  setForAll: {
    reachPrices: (_: true, brokerage) => look(brokerage, () => true),
  },
  buttons: { 'Reach the prices of all alerts': { reachPrices: true } },
};
