import { ApolloLink } from '@apollo/client';
import { OperationTypeNode } from 'graphql';
import { Alert } from 'kestrova-native-ui';
import { catchError, from, map, mergeMap, of, throwError, type Observable } from 'rxjs';
import { translate } from '@/services/i18n';
import { NavigationService } from '@/services/navigation';
import { getIsAuth, getSessionNumber } from '../records/session';
import { bodyOf, classify, type ApiError } from './errors';
import { freshToken } from './renewal';

/** In milliseconds. The firewall blocks all requests of a page at once: one message is enough. */
const ALERT_INTERVAL = 60_000;
let lastAlertAt = -Infinity;

function showBlock(incidentId: string, errorCode: string) {
  // Before the app has started no alert shows. Its next requests will be blocked, too, and show it.
  if (Date.now() - lastAlertAt < ALERT_INTERVAL || !NavigationService.getRootState()) return;
  lastAlertAt = Date.now();
  const key =
    errorCode === '16'
      ? 'error:blocked_by_incapsula_unsupported_region'
      : 'error:block_by_incapsula';
  Alert.alert('', translate(key, { incidentId, errorCode }));
}

function reportFailure(operation: ApolloLink.Operation, failure: unknown) {
  const { incidentId, errorCode } = bodyOf(failure);
  if (incidentId && errorCode) showBlock(incidentId, errorCode);
  else console.warn(`${operation.operationName} failed`, (failure as Error).name);
}

const isMutation = ({ operationType }: ApolloLink.Operation) =>
  operationType === OperationTypeNode.MUTATION;

/**
 * Removes errors that the user can do nothing about, but only from queries: whoever sends a mutation must know that it
 * has failed.
 */
function suppressErrors(operation: ApolloLink.Operation, result: ApolloLink.Result) {
  if (isMutation(operation)) return result;
  const { errors: _, ...rest } = result;
  return rest;
}

/** An answer's errors, the whole answer, and what `suppressErrors` leaves of it. */
type Answer = {
  errors: readonly ApiError[];
  full: Observable<ApolloLink.Result>;
  suppressed: Observable<ApolloLink.Result>;
};

/** Retries a refused request once its token is renewed, unless the member has changed by then. */
function retry(
  operation: ApolloLink.Operation,
  forward: ApolloLink.ForwardFunction,
  isExpired: boolean,
  refused: Observable<ApolloLink.Result>,
) {
  const { accessToken, session } = operation.getContext();
  return from(freshToken(operation.client, accessToken, isExpired)).pipe(
    mergeMap((token) =>
      token !== accessToken && session === getSessionNumber() ? forward(operation) : refused,
    ),
  );
}

function handle(
  operation: ApolloLink.Operation,
  forward: ApolloLink.ForwardFunction,
  answer: Answer,
): Observable<ApolloLink.Result> {
  const found = classify(answer.errors);

  if (found.serverFailure) {
    console.warn(`${operation.operationName} failed on the server`, answer.errors[0]?.code);
    return answer.suppressed;
  }
  if (found.maintenance) {
    NavigationService.navigate('MaintenanceModal', { message: found.maintenance.message });
    return answer.full;
  }
  if (found.invalidToken || found.unconfirmedDevice || found.expiredToken) {
    const refused = found.invalidToken ? answer.suppressed : answer.full;
    const mayRenew = getIsAuth() && !operation.getContext().isRenewal;
    return mayRenew ? retry(operation, forward, found.expiredToken, refused) : refused;
  }
  return answer.full;
}

/** Handles what concerns the whole app: maintenance, the firewall, refused tokens, internal errors. */
export const errorLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    map((result): Answer => ({
      errors: (result.errors ?? []) as readonly ApiError[],
      full: of(result),
      suppressed: of(suppressErrors(operation, result)),
    })),
    catchError((failure: unknown) => {
      reportFailure(operation, failure);
      const full = throwError(() => failure);
      return of<Answer>({ errors: bodyOf(failure).errors, full, suppressed: full });
    }),
    mergeMap((answer) => handle(operation, forward, answer)),
  ),
);
