import { ApolloLink } from '@apollo/client';
import { OperationTypeNode } from 'graphql';
import { map } from 'rxjs';
import { translate } from '@/services/i18n';
import { NO_RESULT, type ApiError } from './errors';

/** What the answer counts as having gone wrong. */
function errorsOf({ data, errors = [] }: ApolloLink.Result, operation: ApolloLink.Operation) {
  const fields: unknown[] = Object.values(data ?? {});
  const isBack = fields.length > 0 && fields.every(Boolean);
  const hasId = isBack && fields.every((field) => (field as { id?: unknown }).id);
  if (isBack && (errors.length === 0 || hasId)) return undefined;

  const isInside = ({ path = [] }: ApiError) => path.length > 1 && path[0]! in (data ?? {});
  if (isBack || errors.some(isInside)) return [...errors, NO_RESULT];
  if (errors.length > 0) return errors;
  if (!fields.includes(false)) return [NO_RESULT];
  const { refusal = 'common:failed' } = operation.getContext();
  return [{ message: translate(refusal) }];
}

/**
 * A mutation is done only when its own field came back. Null, a missing field, or false where the server answers true
 * on success, is a failure, and takes the error road of whoever sent it: nothing tells a user that something worked
 * when nobody knows.
 *
 * What fails further inside than that field fails after the work. With its id the work is known to be done; without
 * one nobody knows.
 */
export const missingResultLink = new ApolloLink((operation, forward) =>
  operation.operationType === OperationTypeNode.MUTATION
    ? forward(operation).pipe(map((result) => ({ ...result, errors: errorsOf(result, operation) })))
    : forward(operation),
);
