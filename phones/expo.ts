import { EventEmitter as NodeEmitter } from 'node:events';
import { lenient, modules, type Module } from './nativeModules.ts';

class EventEmitter extends NodeEmitter {
  addListener(event: string, listener: () => void): any {
    super.addListener(event, listener);
    return { remove: () => this.removeListener(event, listener) };
  }
}
class NativeModule extends EventEmitter {}
class SharedObject extends EventEmitter {}
class SharedRef extends SharedObject {}

/** Stands for any class of a native module. */
class Pretended extends SharedObject {
  currentStatus = { isLoaded: true, currentTime: 0, duration: 90 };
  constructor() {
    super();
    return lenient(this);
  }
}

class NativeResponse extends SharedObject {
  answer!: Response;
  content = '';
  get status() {
    return this.answer.status;
  }
  get _rawHeaders() {
    return [...this.answer.headers];
  }
  async text() {
    return this.content;
  }
  /** All of it at once. */
  async startStreaming() {
    return new TextEncoder().encode(this.content);
  }
}

/** What Expo's modules stand on. All requests go to the sandbox, wherever they are sent. */
export function openExpo(sandbox: string) {
  const secrets = new Map<string, string>();
  let requests = 0;

  class NativeRequest extends SharedObject {
    #response: NativeResponse;
    constructor(response: NativeResponse) {
      super();
      this.#response = response;
    }
    async start(address: string, { method, headers }: RequestInit, body?: BodyInit) {
      const { pathname, search } = new URL(address);
      requests += 1;
      try {
        const answer = await fetch(sandbox + pathname + search, { method, headers, body });
        Object.assign(this.#response, { answer, content: await answer.text() });
      } finally {
        requests -= 1;
      }
    }
    cancel() {}
  }

  const known: Record<string, Module> = {
    ExpoFetchModule: { NativeRequest, NativeResponse },
    ExpoLocalization: { getLocales: () => [{ languageTag: 'en-TW' }] },
    ExpoSecureStore: {
      getValueWithKeyAsync: async (key: string) => secrets.get(key) ?? null,
      setValueWithKeyAsync: async (text: string, key: string) => secrets.set(key, text),
      deleteValueWithKeyAsync: async (key: string) => secrets.delete(key),
    },
  };

  /** A name tells what it stands for: a class, a function that answers later or at once, or a value. */
  const guess = (name: string) => {
    if (/^[A-Z][a-z]/.test(name)) return Pretended;
    if (name.endsWith('PermissionsAsync'))
      return async () => ({ status: 'granted', granted: true });
    if (name.endsWith('Async')) return async () => null;
    return /^(get|set|clear)/.test(name) ? () => null : undefined;
  };
  const moduleOf = modules(
    (name) =>
      new Proxy(Object.assign(new NativeModule() as unknown as Module, known[name]), {
        get: (module, key) =>
          typeof key === 'symbol' || key in module
            ? Reflect.get(module, key)
            : (module[key] = guess(key)),
      }),
  );

  return {
    isWaiting: () => requests > 0,
    expo: {
      EventEmitter,
      NativeModule,
      SharedObject,
      SharedRef,
      getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
      modules: new Proxy({}, { get: (_, name: string) => moduleOf(name) ?? undefined }),
    },
  };
}
