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

/** Loads when something is first drawn from it; after a failed load the next drawing tries again. */
export function onDemand<Table>(load: () => Promise<Table>): Source<Table> {
  const listeners = new Set<() => void>();
  let table: Table | undefined;
  let loading = false;

  async function start() {
    loading = true;
    try {
      table = await load();
      listeners.forEach((listener) => listener());
    } catch {
      // A screen works without its drawings; their boxes stay empty.
    }
    loading = false;
  }

  return {
    subscribe: (listener) => {
      listeners.add(listener);
      if (!table && !loading) void start();
      return () => listeners.delete(listener);
    },
    current: () => table,
  };
}

/** The table of a source, as soon as it is there. */
export const useSource = <Table>({ subscribe, current }: Source<Table>) =>
  useSyncExternalStore(subscribe, current, current);
