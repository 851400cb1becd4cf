import { useLayoutEffect, useSyncExternalStore } from 'react';

/** What a component shows that stands once in the app and is told from anywhere. */
export function singleton<State>(hidden: State) {
  let state = hidden;
  let isMounted = false;
  const listeners = new Set<() => void>();

  const subscribe = (listener: () => void) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  };

  const set = (next: State) => {
    state = next;
    listeners.forEach((listener) => listener());
  };

  function mount() {
    isMounted = true;
    return () => {
      isMounted = false;
      set(hidden);
    };
  }

  return {
    /** Does nothing while the component isn't mounted: a report must not come up later, out of its place. */
    update(change: (current: State) => State) {
      if (isMounted) set(change(state));
    },
    useShown() {
      // A layout effect, because the first screen may have something to report from its own effects.
      useLayoutEffect(mount, []);
      return useSyncExternalStore(subscribe, () => state);
    },
  };
}
