import Constants from 'expo-constants';
import { APP_ENV, IS_DEVCLIENT, IS_LOCAL, switchByAppEnv } from '../environment';
import { plainParams } from '../plainParams';

const config = Constants.expoConfig;

export const getRelease = () => `com.kestrova.kestrova@${config?.version ?? 'unknown'}`;

export const getDist = () =>
  `${config?.version ?? 'unknown'}-${config?.extra?.kxCodeVersion ?? 'unknown'}`;

const environment = switchByAppEnv({
  prod: 'production',
  stag: 'staging',
  dev: 'development',
  defaultValue: 'unknown',
});

export const ENVIRONMENT = IS_DEVCLIENT ? `${environment}-devclient` : environment;

export const TRACES = !IS_LOCAL && (APP_ENV !== 'prod' || IS_DEVCLIENT);

/** What goes wrong on a phone every day and tells nothing of the app. */
const EXPECTED = [
  /Network request failed/i,
  /The network connection was lost/i,
  /The request timed out/i,
  /The Internet connection appears to be offline/i,
  /The expo server's response wasn't valid JSON/i,
  /The access key has expired/i,
  /Your requests are too frequent, please retry in 2 minutes./i,
  /請求太頻繁，請您兩分鐘後再試/i,
  /Make sure to call this method while your application is in foreground/,
  /has been rejected/i,
];

/** Links in mails carry their token as a part of the path. */
const TOKEN_IN_PATH = /\/(user|freeze)\/[^/]+\/(device|edit)/;

/** An address without what was asked for or proven by it. */
const cleanAddress = (url: string) =>
  url.replace(/[?#].*/s, '').replace(TOKEN_IN_PATH, '/$1/:token/$2');

type Data = Record<string, unknown>;

/** Harmless plain values; a request's are its method, address, status and times. */
const cleanData = (data: Data | undefined) =>
  Object.fromEntries(
    Object.entries(plainParams(data))
      .filter(([name]) => !/query|fragment/.test(name))
      .map(([name, value]) => [name, typeof value === 'string' ? cleanAddress(value) : value]),
  );

/** What led to an error, or a part of a trace. */
export const withCleanData = <Step extends { data?: Data }>(step: Step): Step => ({
  ...step,
  data: cleanData(step.data),
});

type Breadcrumb = { category?: string; data?: Data };

/** What was touched is told by its text: the digits of a PIN, a balance, a name. */
const isTouch = ({ category = '' }: Breadcrumb) => /^(touch|ui\.)/.test(category);

export const beforeBreadcrumb = <Step extends Breadcrumb>(step: Step) =>
  isTouch(step) ? null : withCleanData(step);

type Report = { request?: { url?: string }; breadcrumbs?: Breadcrumb[] };

/** Drops what is expected; of a request only its address is left. */
export function beforeSend<Event extends Report>(
  event: Event,
  hint: { originalException?: unknown },
): Event | null {
  const message = (hint.originalException as { message?: unknown } | null | undefined)?.message;
  if (typeof message === 'string' && EXPECTED.some((pattern) => pattern.test(message))) return null;
  const { request, breadcrumbs } = event;
  return {
    ...event,
    ...(request && { request: { url: cleanAddress(request.url ?? '') } }),
    // The phone's own part of the reporter adds some that nobody has seen yet.
    ...(breadcrumbs && {
      breadcrumbs: breadcrumbs.flatMap((step) => beforeBreadcrumb(step) ?? []),
    }),
  };
}
