import { ApolloLink } from '@apollo/client';
import { OperationTypeNode } from 'graphql';
import { map } from 'rxjs';
import { translate } from '@/services/i18n';
import { NO_RESULT } from './errors';

/**
 * A mutation is done only when its own field came back. Null, a missing field, or false where the server answers true
 * on success, is a failure, and takes the error road of whoever sent it: nothing tells a user that something worked
 * when nobody knows.
 */
export const doneStep = new ApolloLink((operation, forward) => {
  if (operation.operationType !== OperationTypeNode.MUTATION) return forward(operation);
  return forward(operation).pipe(
    map((result) => {
      const fields = Object.values(result.data ?? {});
      const done = fields.length > 0 && fields.every(Boolean);
      if (done || result.errors?.length) return result;
      if (!fields.includes(false)) return { ...result, errors: [NO_RESULT] };
      const { refusal = 'common:failed' } = operation.getContext();
      return { ...result, errors: [{ message: translate(refusal) }] };
    }),
  );
});
