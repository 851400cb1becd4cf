import { fieldsOf, listOf, textOf } from './fields';
import { readMarket, readRate, type PriceMap } from './prices';

/** What the stream tells, in the app's words. */
export type StreamMessage =
  | { type: 'snapshot' | 'update' | 'rate'; prices: PriceMap }
  | { type: 'order'; id?: string; status?: string; createdAt?: number }
  | { type: 'refusal'; text: string; serverTime: string }
  | { type: 'error' };

/** Of all errors only those with this code have texts for the member. */
const REFUSED = 3006;

function parse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

/**
 * Reads a message. Its keys are short: channel, event, error code, error texts, market, time, prices, index price and
 * orders. Whatever doesn't fit is left out, and takes nothing else with it.
 */
export function readMessage(text: string): StreamMessage | undefined {
  const message = fieldsOf(parse(text));
  const {
    c: channel,
    e: event,
    co: code,
    E: errors,
    M: market,
    T: time,
    pr,
    p,
    o: orders,
  } = message;
  if (event === 'error') {
    const error = textOf(listOf(errors).at(-1));
    if (code !== REFUSED || !error) return { type: 'error' };
    return { type: 'refusal', text: error, serverTime: textOf(time) ?? '' };
  }
  if (channel === 'pricing') {
    return Array.isArray(pr)
      ? { type: 'snapshot', prices: Object.fromEntries(pr.map(fieldsOf).flatMap(readMarket)) }
      : { type: 'update', prices: Object.fromEntries(readMarket(message)) };
  }
  if (channel === 'index_price' && event === 'snapshot' && market === 'usdtwd') {
    return { type: 'rate', prices: readRate(p) };
  }
  if (channel === 'order' && (event === 'snapshot' || event === 'update')) {
    const { oi, S: status, T: createdAt } = fieldsOf(listOf(orders)[0]);
    return {
      type: 'order',
      id: textOf(oi),
      status: textOf(status),
      createdAt: typeof createdAt === 'number' ? createdAt : undefined,
    };
  }
  return undefined;
}
