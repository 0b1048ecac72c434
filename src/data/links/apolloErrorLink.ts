import { ApolloLink } from '@apollo/client/link';
import type { GraphQLFormattedError } from 'graphql';
import { map, tap } from 'rxjs';
import { LdAnalyticsDebug } from '../errors/LdAnalyticsDebug';
import { toClientError } from '../errors/toClientError';

const logErrors = (errors: readonly GraphQLFormattedError[], operationName?: string) => {
  for (const error of errors) {
    const kind = Number(error.extensions?.code) >= 500 ? 'network' : 'gql';
    LdAnalyticsDebug.logApolloError(error, kind, operationName);
  }
};

/** Reports every GraphQL error, and notes on it which operation failed, for whoever shows it. */
export const apolloErrorLink = new ApolloLink((operation, forward) => {
  const { operationName } = operation;
  return forward(operation).pipe(
    map((result) => {
      if (!result.errors?.length) return result;
      logErrors(result.errors, operationName);
      const errors = result.errors.map((error) => ({
        ...error,
        extensions: { ...error.extensions, operationName },
      }));
      return { ...result, errors };
    }),
    tap({ error: (error) => logErrors(toClientError(error)?.graphQLErrors ?? [], operationName) }),
  );
});
