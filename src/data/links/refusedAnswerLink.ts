import { ApolloLink } from '@apollo/client/link';
import { map } from 'rxjs';

/** The server has answered, but not done what it was asked to. */
export const REFUSED = 'REFUSED';

const isRefused = (answer: unknown) =>
  !answer || (typeof answer === 'object' && 'success' in answer && !answer.success);

/**
 * Mutations say in three ways that nothing has changed: `false`, nothing and `success: false`. Each becomes an error,
 * so that the links above report it, nothing of it reaches the cache and nobody has to look for it.
 */
export const refusedAnswerLink = new ApolloLink((operation, forward) => {
  if (operation.operationType !== 'mutation') return forward(operation);
  return forward(operation).pipe(
    map((result) => {
      if (result.errors?.length || !Object.values(result.data ?? { answer: null }).some(isRefused))
        return result;
      const message = `${operation.operationName} was refused`;
      return { data: null, errors: [{ message, extensions: { code: REFUSED } }] };
    }),
  );
});
