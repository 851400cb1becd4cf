import { useSyncExternalStore } from 'react';

/** A table that is there from the start or comes later. */
export type Source<Table> = {
  subscribe: (listener: () => void) => () => void;
  current: () => Table | undefined;
};

export const atHand = <Table>(table: Table): Source<Table> => ({
  subscribe: () => () => undefined,
  current: () => table,
});

const RETRY_AFTER = 2000;

/** Loads when something is first drawn from it, and after a failure again for as long as something waits. */
export function onDemand<Table>(load: () => Promise<Table>): Source<Table> {
  const listeners = new Set<() => void>();
  let table: Table | undefined;
  let loading = false;

  async function start() {
    if (table || loading || listeners.size === 0) return;
    loading = true;
    try {
      table = await load();
      listeners.forEach((listener) => listener());
    } catch {
      // A screen works without its drawings, but a payment's QR code is one of them.
      if (listeners.size > 0) setTimeout(() => void start(), RETRY_AFTER);
    }
    loading = false;
  }

  return {
    subscribe: (listener) => {
      listeners.add(listener);
      void start();
      return () => listeners.delete(listener);
    },
    current: () => table,
  };
}

/** The table of a source, as soon as it is there. */
export const useSource = <Table>({ subscribe, current }: Source<Table>) =>
  useSyncExternalStore(subscribe, current, current);
