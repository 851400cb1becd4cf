/*
 * Settles how error reports are labelled and what they may carry. The labels are worked out from
 * the app's config and environment, and two filters go over breadcrumbs and events. Both filters
 * return a copy where they change something and leave their argument as it was.
 */
import Constants from 'expo-constants';
import { APP_ENV, IS_DEVCLIENT, IS_LOCAL, switchByAppEnv } from '../environment';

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

/**
 * Off in local runs; elsewhere on, except in production, where only a dev client has them.
 */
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

/**
 * Cuts from the first ? or # to the end, so /orders?id=7#top becomes /orders. The s flag lets the
 * cut run across line breaks.
 */
const withoutQuery = (url: unknown) =>
  typeof url === 'string' ? url.replace(/[?#].*/s, '') : undefined;

type Crumb = { category?: string; data?: Record<string, unknown> };

/** Requests are told by method, address and status alone. */
export function cleanBreadcrumb<Breadcrumb extends Crumb>(breadcrumb: Breadcrumb): Breadcrumb {
  if (breadcrumb.category !== 'xhr' && breadcrumb.category !== 'fetch') return breadcrumb;
  // Picked by name, so any other field of the request's data, such as a body, is left behind.
  const { method, status_code, url } = breadcrumb.data ?? {};
  return { ...breadcrumb, data: { method, status_code, url: withoutQuery(url) } };
}

type Report = { request?: { url?: string }; breadcrumbs?: Crumb[] };

/** Drops what is expected; of a request only its address is left, without its query. */
export function beforeSend<Event extends Report>(
  event: Event,
  hint: { originalException?: unknown },
): Event | null {
  // Anything can be thrown, even null or a plain text; without a message of its own the event is
  // kept.
  const message = (hint.originalException as { message?: unknown } | null | undefined)?.message;
  if (typeof message === 'string' && EXPECTED.some((pattern) => pattern.test(message))) return null;
  // The whole request is replaced, so headers or cookies in it go too.
  return event.request ? { ...event, request: { url: withoutQuery(event.request.url) } } : event;
}
