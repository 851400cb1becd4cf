import type * as native from '.';
import { ERROR_REPORTS_ENDPOINT } from '../settings';
import { beforeBreadcrumb, beforeSend, ENVIRONMENT, getDist, getRelease } from './rules';

/** The reporter is heavy and a page must open fast: it loads behind the page, where a build has an endpoint. */
const reporter = ERROR_REPORTS_ENDPOINT ? import('@sentry/browser') : undefined;

/** A page whose reporter can't be loaded works without it. */
const withReporter = (tell: (service: Awaited<NonNullable<typeof reporter>>) => unknown) => {
  reporter?.then(tell).catch(() => {});
};

export const startErrorReports: typeof native.startErrorReports = () =>
  withReporter((service) =>
    service.init({
      dsn: ERROR_REPORTS_ENDPOINT,
      environment: ENVIRONMENT,
      release: getRelease(),
      dist: getDist(),
      sendDefaultPii: false,
      beforeBreadcrumb,
      beforeSend,
    }),
  );

export const captureError: typeof native.captureError = (error) =>
  withReporter((service) => service.captureException(error));

export const captureMessage: typeof native.captureMessage = (message, extra) =>
  withReporter((service) => service.captureMessage(message, { extra }));

// A web page traces no navigation and names nobody.
export const traceNavigation: typeof native.traceNavigation = () => {};
export const addBreadcrumb: typeof native.addBreadcrumb = () => {};
export const setReportedUser: typeof native.setReportedUser = () => {};
export const withSentry: typeof native.withSentry = (Root) => Root;
