import { ApolloLink } from '@apollo/client';
import { OperationTypeNode } from 'graphql';
import { map } from 'rxjs';
import { translate } from '@/services/i18n';
import { NO_RESULT, type ApiError } from './errors';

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
 * A mutation has succeeded only when its own field came back. Null, a missing field, or false where the server answers
 * true on success, becomes an error: nothing tells a user that something worked when nobody knows.
 *
 * An error deeper inside that field came after the work: with an id in the answer the mutation has succeeded, without
 * one nobody knows.
 */
export const missingResultLink = new ApolloLink((operation, forward) =>
  operation.operationType === OperationTypeNode.MUTATION
    ? forward(operation).pipe(map((result) => ({ ...result, errors: errorsOf(result, operation) })))
    : forward(operation),
);
