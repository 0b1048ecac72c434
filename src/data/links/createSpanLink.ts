import { ApolloLink } from '@apollo/client/link';
import { defer, finalize, tap } from 'rxjs';
import { errorReporting } from '@/platform/services/errorReporting';

/** Measures operations: as "graphql" with all their repeats and questions to the user, as "http" the exchange alone. */
export const createSpanLink = (kind: 'graphql' | 'http') =>
  new ApolloLink((operation, forward) =>
    defer(() => {
      const end = errorReporting.startSpan(`${kind} ${operation.operationName}`);
      let hasFailed = false;
      return forward(operation).pipe(
        tap({
          // HTTP exchanges count as successful also when the answer is a refusal.
          next: ({ errors }) => {
            hasFailed = kind === 'graphql' && Boolean(errors?.length);
          },
          error: () => {
            hasFailed = true;
          },
        }),
        finalize(() => end(hasFailed ? 'error' : 'ok')),
      );
    }),
  );
