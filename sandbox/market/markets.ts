/*
 * Answers queries about coins: which are listed, how large an order may be, what they cost now and
 * how the price went. Nothing is stored; prices are worked out by pricesOf for whatever time is
 * asked, so a chart's last point and the ticker follow the same line.
 */
import type { Area } from '../brokerage.ts';
import { amount, Decimal, precisionOf } from '../money.ts';
import { DAY, LISTED_COINS, pricesOf, worth } from './prices.ts';

const HOUR = DAY / 24;

/**
 * In days; ALL reaches back three years.
 */
const DAYS = { DAY: 1, WEEK: 7, MONTH: 30, QUARTER: 91, HALF_YEAR: 182, YEAR: 365, ALL: 1095 };

/** An amount of a coin worth about so many USD, in a round figure that doesn't change with the price. */
const roundly = (coin: string, usd: number) => new Decimal(usd / worth(coin, 0)).sd(1).toFixed();

/** The smallest and the largest order in a coin. */
export const limitsOf = (coin: string) => ({ min: roundly(coin, 4), max: roundly(coin, 60_000) });

interface TrendArgs {
  quoteCurrency?: string;
  duration?: keyof typeof DAYS;
  precisionInHour?: number;
}

function trend(coin: string, args: TrendArgs) {
  const { quoteCurrency = 'TWD', duration = 'DAY', precisionInHour = 1 } = args;
  // Never finer than an hour, even when 0 is asked for.
  const step = Math.max(1, precisionInHour) * HOUR;
  // Rounded down to whole steps: a WEEK in steps of 4 hours has 42, a DAY in steps of 5 hours has
  // 4 and so begins 20 hours ago.
  const steps = Math.floor((DAYS[duration] * DAY) / step);
  const now = Date.now();
  // One point more than steps, to include both ends; the oldest comes first and the last is now.
  const data = Array.from({ length: steps + 1 }, (_, index) => {
    const datetime = now - (steps - index) * step;
    return { datetime, price: pricesOf(coin, quoteCurrency, datetime).average };
  });
  return { baseCurrency: coin, duration, data };
}

export const markets: Area = {
  Query: {
    cryptoCurrencies: () => LISTED_COINS.map((symbol) => ({ symbol })),

    market({ currency, quoteCurrency = 'TWD' }) {
      const { min, max } = limitsOf(currency);
      const [smallest, largest] = [amount(currency, min), amount(currency, max)];
      return {
        baseCurrency: currency,
        basePrecision: precisionOf(currency),
        quoteCurrency,
        quotePrecision: precisionOf(quoteCurrency),
        minBuyAmount: smallest,
        maxBuyAmount: largest,
        minSellAmount: smallest,
        maxSellAmount: largest,
        minBaseAmount: smallest,
        maxBaseAmount: largest,
      };
    },

    ticker({ currency, quoteCurrency = 'TWD' }) {
      // The first way to pay has the lowest markup, so it gives the headline price; for USD it is
      // the only one.
      const { average, buy, sell } = pricesOf(currency, quoteCurrency);
      return {
        price: average,
        buyPrice: buy[0]!.price,
        buyPriceByType: buy.map(({ type, price }) => ({ paymentType: type, price })),
        sellPrice: sell,
      };
    },

    trendByQuote: ({ currency, ...args }) => trend(currency, args),

    trendsByCurrenciesV2: ({ currencies, ...args }) =>
      currencies.map((currency) => trend(currency, args)),
  },
};
