import { captureException, captureMessage, init } from '@sentry/browser';
import { ERROR_REPORTS_ENDPOINT } from '../settings';
import { beforeBreadcrumb, beforeSend, ENVIRONMENT, getDist, getRelease } from './rules';

/** What a web page's error reports are sent with. */
export const reporter = {
  start: () =>
    init({
      dsn: ERROR_REPORTS_ENDPOINT,
      environment: ENVIRONMENT,
      release: getRelease(),
      dist: getDist(),
      sendDefaultPii: false,
      beforeBreadcrumb,
      beforeSend,
    }),
  captureException,
  captureMessage,
};
