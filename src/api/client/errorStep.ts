import { ApolloLink } from '@apollo/client';
import { ServerError } from '@apollo/client/errors';
import { OperationTypeNode } from 'graphql';
import { Alert } from 'kestrova-native-ui';
import { catchError, from, mergeMap, of, throwError, type Observable } from 'rxjs';
import { translate } from '@/app/services/i18n';
import { NavigationService } from '@/app/services/navigation';
import { getIsAuth } from '../records/session';
import { classify, type ApiError } from './errors';
import { freshToken } from './renewal';

/** The firewall in front of the server answers with a body of its own. */
function reportFailure(operation: ApolloLink.Operation, failure: unknown) {
  const { incidentId, errorCode } = firewallAnswer(failure);
  if (incidentId && errorCode) {
    const key =
      errorCode === '16'
        ? 'error:blocked_by_incapsula_unsupported_region'
        : 'error:block_by_incapsula';
    Alert.alert('', translate(key, { incidentId, errorCode }));
  } else {
    console.warn(`${operation.operationName} failed`, (failure as Error).name);
  }
}

function firewallAnswer(failure: unknown): { incidentId?: string; errorCode?: string } {
  if (!ServerError.is(failure)) return {};
  try {
    return JSON.parse(failure.bodyText) ?? {};
  } catch {
    return {};
  }
}

/**
 * A query goes without the errors that its user can do nothing about. A mutation keeps them: it has failed, and
 * whoever sent it must know.
 */
function hushed(operation: ApolloLink.Operation, result: ApolloLink.Result): ApolloLink.Result {
  if (operation.operationType === OperationTypeNode.MUTATION) return result;
  const { errors: _hidden, ...rest } = result;
  return rest;
}

function handle(
  operation: ApolloLink.Operation,
  forward: ApolloLink.ForwardFunction,
  result: ApolloLink.Result,
): Observable<ApolloLink.Result> {
  const errors = (result.errors ?? []) as readonly ApiError[];
  const found = classify(errors);

  if (found.serverFailure) {
    console.warn(`${operation.operationName} failed on the server`, errors[0]?.code);
    return of(hushed(operation, result));
  }
  if (found.maintenance) {
    NavigationService.navigate('MaintenanceModal', { message: found.maintenance.message });
    return of(result);
  }
  if (found.invalidToken || found.unconfirmedDevice || found.expiredToken) {
    const answer = found.invalidToken ? hushed(operation, result) : result;
    const { accessToken, isRenewal } = operation.getContext();
    if (!getIsAuth() || isRenewal) return of(answer);
    return from(freshToken(operation.client, accessToken, found.expiredToken)).pipe(
      mergeMap((token) => (token ? forward(operation) : of(answer))),
    );
  }
  return of(result);
}

/** Handles in one place what no screen handles for itself, before anybody sees the answer. */
export const errorStep = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    mergeMap((result) => handle(operation, forward, result)),
    catchError((failure: unknown) => {
      reportFailure(operation, failure);
      return throwError(() => failure);
    }),
  ),
);
