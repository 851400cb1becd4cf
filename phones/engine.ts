import { createContext, runInContext } from 'node:vm';

/**
 * Node knows what the phones' engine doesn't, and an app that uses it would fail there alone. This is how things stand
 * with React Native 0.88.
 */
const UNLEARN = `
  delete Array.fromAsync;
  delete Array.prototype.toSorted;
  delete RegExp.escape;
  const typed = Object.getPrototypeOf(Int8Array.prototype);
  for (const name of ['toReversed', 'toSorted', 'with']) delete typed[name];
  const known = ['Collator', 'DateTimeFormat', 'NumberFormat', 'getCanonicalLocales'];
  for (const name of Object.getOwnPropertyNames(Intl)) if (!known.includes(name)) delete Intl[name];
  for (const name of ['Atomics', 'SharedArrayBuffer', 'WebAssembly']) delete globalThis[name];
`;

/** A timer that is due so soon belongs to what the app is doing. React itself holds pictures back for a moment. */
const SOON_MS = 500;

type Act = (...values: unknown[]) => void;
type Work = (isLate: boolean) => Work | undefined;

/**
 * A world of its own for an app's code, with what the phones' engine and React Native's native side put there. Its
 * timers keep no test from ending.
 */
export function openEngine(natives: object) {
  const plans = new Set<unknown>();

  const timers = {
    setTimeout(act: Act, delay = 0, ...values: unknown[]) {
      const run = () => {
        plans.delete(timer);
        act(...values);
      };
      const timer = setTimeout(run, delay).unref();
      if (delay <= SOON_MS) plans.add(timer);
      return timer;
    },
    clearTimeout(timer?: NodeJS.Timeout) {
      plans.delete(timer);
      clearTimeout(timer);
    },
    setInterval: (act: Act, delay?: number) => setInterval(act, delay).unref(),
    clearInterval,
    requestAnimationFrame: (draw: (now: number) => void) =>
      timers.setTimeout(() => draw(performance.now()), 16),
    cancelAnimationFrame: (timer?: NodeJS.Timeout) => timers.clearTimeout(timer),
  };

  /** Gives each piece of React's work a turn of its own, between those of timers and answers. */
  function plan(task: { work?: Work }) {
    plans.add(task);
    setImmediate(() => {
      start = performance.now();
      plans.delete(task);
      task.work = task.work?.(false);
      if (task.work) plan(task);
    });
    return task;
  }
  let start = 0;
  const nativeRuntimeScheduler = {
    unstable_scheduleCallback: (_priority: number, work: Work) => plan({ work }),
    unstable_cancelCallback: (task: { work?: Work }) => (task.work = undefined),
    unstable_shouldYield: () => performance.now() - start > 5,
    unstable_requestPaint() {},
    unstable_now: () => performance.now(),
  };

  const world: any = createContext({
    atob,
    btoa,
    TextDecoder,
    TextEncoder,
    ...timers,
    nativeRuntimeScheduler,
    HermesInternal: { hasPromise: () => true },
    ...natives,
  });
  runInContext(UNLEARN, world);
  world.global = world;
  return { world, isBusy: () => plans.size > 0 };
}
