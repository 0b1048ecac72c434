import type { GraphQLFormattedError } from 'graphql';
import { toClientError } from './toClientError';

/** Codes come as numbers, as texts or only as the last word of the message. */
const errorContainsStatusCode = (
  { extensions, message }: GraphQLFormattedError,
  status: number,
  codes: readonly unknown[],
) =>
  String(extensions?.code) === String(status) ||
  codes.includes(extensions?.code) ||
  // Gateways send errors without a code: the message ends with the status.
  String(message).endsWith(`${status}`);

function isRefusedWith(error: unknown, status: number, codes: readonly string[]) {
  const failure = toClientError(error);
  return (
    failure?.networkError?.statusCode === status ||
    failure?.graphQLErrors.some((graphQLError) => errorContainsStatusCode(graphQLError, status, codes)) ===
      true
  );
}

/** The server doesn't accept the session. */
export const isUnauthorized = (error: unknown) =>
  isRefusedWith(error, 401, ['UNAUTHORIZED', 'UNAUTHENTICATED']);

/** The server knows who is asking and refuses them. */
export const isForbidden = (error: unknown) => isRefusedWith(error, 403, ['FORBIDDEN']);
