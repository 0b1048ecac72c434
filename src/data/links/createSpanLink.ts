import { ApolloLink } from '@apollo/client/link';
import { defer, tap } from 'rxjs';
import { errorReporting } from '@/platform/services/errorReporting';

/** Measures operations: as "graphql" with all their repeats and questions to the user, as "http" the exchange alone. */
export const createSpanLink = (kind: 'graphql' | 'http') =>
  new ApolloLink((operation, forward) =>
    defer(() => {
      const end = errorReporting.startSpan(`${kind} ${operation.operationName}`);
      return forward(operation).pipe(
        tap({ complete: () => end(), error: () => end('error'), unsubscribe: () => end() }),
      );
    }),
  );
