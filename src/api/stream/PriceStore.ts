import type { PriceMap } from './prices';

type Listener = () => void;

/** However many markets change, a slow phone draws this many between two frames and still answers a finger. */
const PER_FRAME = 2;

/**
 * Live prices, outside of React. A reader subscribes to one market and hears of that one alone. What arrives before
 * the market's turn has come is told once.
 */
export class PriceStore {
  #prices: PriceMap = {};
  #listeners = new Map<string, Set<Listener>>();
  #changed = new Set<string>();

  getPrices = () => this.#prices;

  get = (market: string) => this.#prices[market];

  merge(prices: PriceMap) {
    this.#prices = { ...this.#prices, ...prices };
    if (this.#changed.size === 0) requestAnimationFrame(this.#publish);
    for (const market of Object.keys(prices)) this.#changed.add(market);
  }

  #publish = () => {
    const next = [...this.#changed].slice(0, PER_FRAME);
    for (const market of next) this.#changed.delete(market);
    if (this.#changed.size > 0) requestAnimationFrame(this.#publish);
    for (const market of next) this.#listeners.get(market)?.forEach((listener) => listener());
  };

  subscribe = (market: string, listener: Listener) => {
    const listeners = this.#listeners.get(market) ?? new Set();
    this.#listeners.set(market, listeners.add(listener));
    return () => {
      listeners.delete(listener);
    };
  };
}
