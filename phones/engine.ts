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
type Timer = { due: number; isSoon: boolean; act: () => void };

/**
 * A world of its own for an app's code, with what the phones' engine and React Native's native side put there. Its clock
 * stands while the app works or the server answers, and skips what the app only waits for: no machine is too slow.
 */
export function openEngine(natives: object) {
  const timers = new Set<Timer>();
  const tasks = new Set<object>();
  let now = Date.now();

  function start(act: Act, delay = 0, values: unknown[], isRepeated = false) {
    const timer = {
      due: now + delay,
      isSoon: delay <= SOON_MS && !isRepeated,
      act() {
        if (isRepeated) timers.add(Object.assign(timer, { due: now + Math.max(delay, 1) }));
        act(...values);
      },
    };
    timers.add(timer);
    return timer;
  }
  const stop = (timer: Timer) => timers.delete(timer);

  /** Runs the next timer, unless only long ones are left. */
  function goOn() {
    const [next] = [...timers].sort((one, other) => one.due - other.due);
    const isDue = next && (next.due <= now || [...timers].some(({ isSoon }) => isSoon));
    if (!isDue) return false;
    timers.delete(next);
    now = Math.max(now, next.due);
    next.act();
    return true;
  }

  /** Gives each piece of React's work a turn of its own, between those of timers and answers. */
  function plan(task: { work?: Work }) {
    tasks.add(task);
    setImmediate(() => {
      tasks.delete(task);
      task.work = task.work?.(false);
      if (task.work) plan(task);
    });
    return task;
  }
  const nativeRuntimeScheduler = {
    unstable_scheduleCallback: (_priority: number, work: Work) => plan({ work }),
    unstable_cancelCallback: (task: { work?: Work }) => (task.work = undefined),
    unstable_shouldYield: () => false,
    unstable_requestPaint() {},
    unstable_now: () => now,
  };

  const world: any = createContext({
    atob,
    btoa,
    TextDecoder,
    TextEncoder,
    setTimeout: (act: Act, delay?: number, ...values: unknown[]) => start(act, delay, values),
    setInterval: (act: Act, delay?: number, ...values: unknown[]) =>
      start(act, delay, values, true),
    requestAnimationFrame: (draw: Act) => start(() => draw(now), 16, []),
    clearTimeout: stop,
    clearInterval: stop,
    cancelAnimationFrame: stop,
    nativeRuntimeScheduler,
    HermesInternal: { hasPromise: () => true },
    ...natives,
  });
  runInContext(UNLEARN, world);
  world.global = world;
  world.Date = new Proxy(runInContext('Date', world), {
    construct: (Real, parts) => new Real(...(parts.length > 0 ? parts : [now])),
    get: (Real, name) => (name === 'now' ? () => now : Real[name]),
  });
  return { world, isBusy: () => tasks.size > 0, goOn, skip: (ms: number) => (now += ms) };
}
