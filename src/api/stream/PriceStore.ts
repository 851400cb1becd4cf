import type { PriceMap } from './prices';

type Listener = () => void;

/**
 * Live prices, outside of React. A reader subscribes to one market and hears of that one alone. What arrives within
 * one frame is told once.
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
    const changed = [...this.#changed];
    this.#changed.clear();
    for (const market of changed) this.#listeners.get(market)?.forEach((listener) => listener());
  };

  subscribe = (market: string, listener: Listener) => {
    const listeners = this.#listeners.get(market) ?? new Set();
    this.#listeners.set(market, listeners.add(listener));
    return () => {
      listeners.delete(listener);
    };
  };
}
