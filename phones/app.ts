import assert from 'node:assert/strict';
import { globSync, readFileSync } from 'node:fs';
import { setImmediate, setTimeout } from 'node:timers/promises';
import { inspect } from 'node:util';
import { runInContext } from 'node:vm';
import nitro from 'react-native-nitro-modules/package.json' with { type: 'json' };
import { openEngine } from './engine.ts';
import { openExpo } from './expo.ts';
import { press, type } from './finger.ts';
import { DEVICES } from './layout.ts';
import { camera, lenient, nativeModules } from './nativeModules.ts';
import { Screen } from './screen.ts';

export type Platform = 'android' | 'ios';

type Places = { [name: string]: { screens?: Places } };

const addressesIn = (places: Places): string[] =>
  Object.entries(places).flatMap(([name, { screens }]) =>
    screens ? addressesIn(screens).map((inner) => `${name}/${inner}`) : name,
  );

interface Stack {
  key: string;
  index?: number;
  routeNames: string[];
  routes: { name: string; state?: Stack }[];
}

interface Navigator {
  getRootState(): Stack;
  dispatch(action: object): void;
  navigate(name: string, params: object): void;
}

type Linked = { linking: { config: { screens: Places } } };

function shownIn({ index = -1, routes }: Stack): string {
  const { name, state } = routes.at(index)!;
  return state ? `${name}/${shownIn(state)}` : name;
}

/** Starts what a phone would install, on a native side that only pretends. */
export function startApp(platform: Platform, sandbox: string) {
  const screen = new Screen(DEVICES[platform]);
  const errors: string[] = [];
  const callable: Record<string, () => any> = {};
  const emit = (event: string, body: object) => callable.RCTDeviceEventEmitter!().emit(event, body);
  const moduleOf = nativeModules(sandbox, emit, screen);
  const { expo, isWaiting } = openExpo(sandbox);
  let navigator!: Navigator;
  let linked!: Linked;
  const screens = new Set<string>();

  const { world, isBusy, goOn, skip } = openEngine({
    console: lenient({
      error: (...values: any[]) => errors.push(values[0]?.stack ?? inspect(values)),
    }),
    expo,
    nativeFabricUIManager: lenient(screen.renderer),
    nativeModuleProxy: new Proxy({}, { get: (_, name: string) => moduleOf(name) }),
    __nativeComponentRegistry__hasComponent: () => true,
    RN$Bridgeless: true,
    RN$LegacyInterop_UIManager_getConstants: () => ({}),
    RN$LegacyInterop_UIManager_getConstantsForViewManager: () => null,
    NitroModulesProxy: { version: nitro.version, createHybridObject: () => camera },
    RN$registerCallableModule: (name: string, get: () => unknown) => (callable[name] = get),
    // Here the navigator shows itself to whoever debugs it.
    REACT_NAVIGATION_DEVTOOLS: {
      set(shown: Navigator, itsLinks: Linked) {
        navigator = shown;
        linked = itsLinks;
      },
    },
  });
  const [bundle = assert.fail('npm run build:phones makes the bundles')] = globSync(
    `dist/phones/_expo/static/js/${platform}/*.js`,
  );
  runInContext(readFileSync(bundle, 'utf8'), world, { filename: bundle });
  world.RN$AppRegistry.runApplication('main', { rootTag: 1 });

  /** Waits until the app has nothing left to do but to follow the prices. */
  async function rest() {
    let timers = 0;
    let renders = 0;
    // The app may pause for a turn between two pieces of work.
    for (let calm = 0; calm < 5; calm += 1) {
      await setImmediate();
      if (isBusy()) renders += 1;
      assert.ok(renders < 10_000, 'React never comes to rest');
      if (isBusy() || isWaiting()) calm = 0;
      else if (goOn()) {
        calm = 0;
        timers += 1;
        assert.ok(timers < 10_000, 'The app never comes to rest');
      }
    }
  }

  /** Tries until it works, for a minute of the app's own time. */
  async function insist(act: () => void) {
    for (let tries = 600; ; tries -= 1) {
      await rest();
      try {
        act();
        return await rest();
      } catch (error) {
        if (tries === 0) throw error;
      }
      skip(100);
      // Lets messages of the live stream arrive.
      await setTimeout(5);
    }
  }

  return {
    errors,
    screen,
    press: (name: string) => insist(() => press(screen, name)),
    type: (field: string, text: string) => insist(() => type(screen, field, text)),
    sees: (text: string) => insist(() => void screen.find(text)),

    /** Android's own way back. */
    async back() {
      emit('hardwareBackPress', {});
      await rest();
    },

    /** Goes to another app for so long that this one is locked. */
    async leave() {
      emit('appStateDidChange', { app_state: 'background' });
      skip(3_100);
      emit('appStateDidChange', { app_state: 'active' });
      await rest();
    },

    /** Every screen, as in `TradeModal/Trade`. Those without an address join once their flow has been open. */
    screens() {
      const { config } = linked.linking;
      const names = navigator.getRootState().routeNames;
      const places = names.map((name) => [name, config.screens[name] ?? {}]);
      for (const address of addressesIn(Object.fromEntries(places))) screens.add(address);
      return screens;
    },

    /** Opens a screen above the tabs, or in them, and tells which one is shown in the end. */
    async open(address: string, params: object) {
      const [name = '', ...inner] = address.split('/');
      navigator.dispatch({ type: 'POP_TO_TOP', target: navigator.getRootState().key });
      navigator.navigate(
        name,
        inner.reduceRight((below, screen) => ({ screen, params: below }), params),
      );
      await rest();
      const state = navigator.getRootState();
      const flow = state.routes.at(-1)!;
      flow.state?.routeNames.forEach((screen) => screens.add(`${flow.name}/${screen}`));
      return shownIn(state);
    },
  };
}
