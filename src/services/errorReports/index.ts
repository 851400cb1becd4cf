import * as Sentry from '@sentry/react-native';
import { isEmbeddedLaunch } from 'expo-updates';
import type { ComponentType } from 'react';
import { GRAPHQL_URI } from '../addresses';
import { IS_LOCAL } from '../environment';
import { ERROR_REPORTS_ENDPOINT } from '../settings';
import {
  beforeBreadcrumb,
  beforeSend,
  ENVIRONMENT,
  getDist,
  getRelease,
  TRACES,
  withCleanData,
} from './rules';

const navigation = Sentry.reactNavigationIntegration();

export function startErrorReports() {
  Sentry.init({
    dsn: ERROR_REPORTS_ENDPOINT,
    enabled: !(__DEV__ && IS_LOCAL),
    environment: ENVIRONMENT,
    // The code that came with the installed app is known to the service by its own names.
    ...(!isEmbeddedLaunch && { release: getRelease(), dist: getDist() }),
    integrations: [
      navigation,
      Sentry.reactNativeTracingIntegration({
        shouldCreateSpanForRequest: (url) => !url.endsWith('/logs'),
      }),
    ],
    // With a rate of 0 the reporter would still measure everything.
    tracesSampleRate: TRACES ? 1 : undefined,
    tracePropagationTargets: [`${GRAPHQL_URI}/`],
    enableCaptureFailedRequests: true,
    sendDefaultPii: false,
    // Reports of native crashes pass here alone.
    beforeBreadcrumb,
    beforeSend,
    beforeSendSpan: withCleanData,
  });
}

export const traceNavigation = (container: object) =>
  navigation.registerNavigationContainer(container);

export const addBreadcrumb = (breadcrumb: {
  category: string;
  message: string;
  data: Record<string, unknown>;
}) => Sentry.addBreadcrumb({ ...breadcrumb, level: 'info' });

/** `place` says where, if the error itself doesn't. */
export const captureError = (error: unknown, place?: string) => {
  Sentry.captureException(error, (scope) => (place ? scope.setTransactionName(place) : scope));
};

export const captureMessage = (message: string, extra: Record<string, unknown>) => {
  Sentry.captureMessage(message, { extra });
};

export const setReportedUser = (account: string | null) =>
  Sentry.setUser(account === null ? null : { email: account });

export const withSentry = (Root: ComponentType) => Sentry.wrap(Root);
