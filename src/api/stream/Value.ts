/*
 * Keeps one value and the listeners that want to hear of it. A set stores the new value before it
 * calls them, so a listener that calls get already reads the new one.
 */
import { useSyncExternalStore } from 'react';

/** One value outside of React that redraws its readers when it changes. */
export class Value<Content> {
  #content: Content;
  #listeners = new Set<() => void>();

  constructor(content: Content) {
    this.#content = content;
  }

  /**
   * An arrow function, like set and subscribe: useValue takes these off the instance, and they
   * must keep their this.
   */
  get = () => this.#content;

  set = (content: Content) => {
    if (Object.is(content, this.#content)) return;
    this.#content = content;
    this.#listeners.forEach((listener) => listener());
  };

  subscribe = (listener: () => void) => {
    this.#listeners.add(listener);
    return () => {
      this.#listeners.delete(listener);
    };
  };
}

export const useValue = <Content>({ subscribe, get }: Value<Content>) =>
  useSyncExternalStore(subscribe, get);
