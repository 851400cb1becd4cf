import { WebSocket } from 'ws';
import { PIXELS } from './layout.ts';
import type { Screen } from './screen.ts';

export type Module = Record<string, unknown>;
type Answer = (...values: unknown[]) => void;

/** Whatever isn't known does nothing when it is called. */
export const lenient = <Known extends object>(known: Known): Known =>
  new Proxy(known, {
    get: (target, name) =>
      typeof name === 'symbol' || name in target ? Reflect.get(target, name) : () => {},
  });

/** Stands for all that the selfie's camera is made of: what is read or called on it gives the same again. */
export const camera: object = new Proxy(() => camera, {
  get(_, name) {
    if (name === 'cameraPermissionStatus') return 'authorized';
    if (name === 'createDeviceFactory') return async () => camera;
    // Who waits for it has it at once.
    return name === 'then' ? undefined : camera;
  },
});

/** Makes each module when it is first asked for. */
export function modules(make: (name: string) => Module) {
  const made: Record<string, Module | null> = {
    // Those of development builds, and storages that came before the one of today.
    EXDevLauncher: null,
    NativeModulesProxy: null,
    PlatformLocalStorage: null,
    RNC_AsyncSQLiteDBStorage: null,
  };
  return (name: string) => (name in made ? made[name] : (made[name] = make(name)));
}

const constants = (values: object) => ({ getConstants: () => values });

/** The modules of React Native and of libraries, with the answers for which something waits. */
export function nativeModules(
  sandbox: string,
  emit: (event: string, body: object) => void,
  screen: Screen,
) {
  const { device, parentOf, measure } = screen;
  const { width, height, top, bottom } = device;
  const window = { width, height, scale: PIXELS, fontScale: 1 };
  const initialWindowMetrics = {
    frame: { x: 0, y: 0, width, height },
    insets: { top, right: 0, bottom, left: 0 },
  };
  const sockets = new Map<number, WebSocket>();
  const storage = new Map<string, string>();

  const animations = {
    // Whatever moves is at its end at once.
    startAnimatingNode: (_id: number, _node: number, way: { toValue?: number }, tellEnd: Answer) =>
      setImmediate(tellEnd, { finished: true, value: way.toValue, offset: 0 }),
    // With this, Android would get all calls in one list of numbers.
    queueAndExecuteBatchedOperations: undefined,
  };

  const known: Record<string, Module> = {
    AppState: constants({ initialAppState: 'active' }),
    DeviceInfo: constants({ Dimensions: { window, screen: window } }),
    NativeAnimatedModule: animations,
    NativeAnimatedTurboModule: animations,
    NativeDOMCxx: { getParentNode: parentOf, measure },
    NativeMicrotasksCxx: { queueMicrotask },
    RNCSafeAreaContext: constants({ initialWindowMetrics }),
    RNCAsyncStorage: {
      multiGet(keys: string[], tell: Answer) {
        const entries = keys.map((key) => [key, storage.get(key) ?? null]);
        tell(null, entries);
      },
      multiSet(entries: [string, string][], tell: Answer) {
        for (const [key, text] of entries) storage.set(key, text);
        tell(null);
      },
    },
    StatusBarManager: {
      setStyle: (style: string) => (screen.clock = style === 'light-content' ? 'white' : 'black'),
    },
    WebSocketModule: {
      connect(url: string, _protocols: unknown, _options: unknown, id: number) {
        const socket = new WebSocket(sandbox.replace('http', 'ws') + new URL(url).pathname);
        sockets.set(id, socket);
        socket.onopen = () => emit('websocketOpen', { id });
        socket.onmessage = ({ data }) => emit('websocketMessage', { id, type: 'text', data });
        socket.onerror = ({ message }) => emit('websocketFailed', { id, message });
        socket.onclose = ({ code }) => emit('websocketClosed', { id, code });
      },
      send: (text: string, id: number) => sockets.get(id)?.send(text),
      close: (_code: number, _reason: string, id: number) => sockets.get(id)?.close(),
    },
  };
  return modules((name) => lenient({ ...constants({}), ...known[name] }));
}
