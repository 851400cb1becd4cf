/** The server environment that a build talks to, and the one rule that picks values by it. */

type AppEnv = 'prod' | 'stag' | 'dev';

/** Values by environment. An environment without a value of its own takes the default. */
type EnvTable<Value> = { [Env in AppEnv]?: Value } & { defaultValue: Value };

export const APP_ENV = process.env.EXPO_PUBLIC_APP_ENV;

/** A build for a developer's machine: it logs more, traces nothing and talks to the sandbox. */
export const IS_LOCAL = process.env.EXPO_PUBLIC_IS_LOCAL === 'true';

export const IS_DEVCLIENT = process.env.EXPO_PUBLIC_IS_DEVCLIENT === 'true';

export const createSwitchByAppEnv =
  (env: string | undefined) =>
  <Value>(table: EnvTable<Value>): Value =>
    env !== undefined && Object.hasOwn(table, env)
      ? (table[env as AppEnv] as Value)
      : table.defaultValue;

export const switchByAppEnv = createSwitchByAppEnv(APP_ENV);
