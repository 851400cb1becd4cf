import type * as native from '.';
import { ERROR_REPORTS_ENDPOINT } from '../settings';

/** The reporter is heavy and a page must open fast: it loads behind the page, where a build has an endpoint. */
const loading = ERROR_REPORTS_ENDPOINT ? import('./reporter') : undefined;

/** A page whose reporter can't be loaded works without it. */
const withReporter = (tell: (reporter: typeof import('./reporter').reporter) => unknown) => {
  loading?.then(({ reporter }) => tell(reporter)).catch(() => {});
};

export const startErrorReports: typeof native.startErrorReports = () =>
  withReporter((reporter) => reporter.start());

export const captureError: typeof native.captureError = (error) => {
  // The overlay for developers takes the place from the error itself; React's own message tells only who caught it.
  if (__DEV__) setTimeout(reportError, 0, error);
  withReporter((reporter) => reporter.captureException(error));
};

export const captureMessage: typeof native.captureMessage = (message, extra) =>
  withReporter((reporter) => reporter.captureMessage(message, { extra }));

// A web page traces no navigation and names nobody.
export const traceNavigation: typeof native.traceNavigation = () => {};
export const addBreadcrumb: typeof native.addBreadcrumb = () => {};
export const setReportedUser: typeof native.setReportedUser = () => {};
export const withSentry: typeof native.withSentry = (Root) => Root;
