import { CombinedGraphQLErrors } from '@apollo/client/errors';
import type { GraphQLFormattedError } from 'graphql';
import { safeJSONParse } from '@/state/storage/safeJSONParse';

/**
 * Why a request got no usable answer: it was cancelled, took too long, never reached the server, or was
 * answered with an error status or with something other than JSON.
 */
export type TransportErrorType = 'aborted' | 'timeout' | 'connection' | 'status' | 'body';

/** What the request links write onto a failure on its way back. */
export interface TransportError {
  name: string;
  message: string;
  errorType?: TransportErrorType;
  /** The HTTP status; absent when the server didn't answer. */
  statusCode?: number;
  retries?: { attempt: number; remaining: number };
  currentAppState?: string;
  operationName?: string;
}

/** A failed request, whatever went wrong. Plain data, so that a copy as JSON says the same. */
export interface ClientError {
  message: string;
  graphQLErrors: readonly GraphQLFormattedError[];
  networkError?: TransportError;
}

/** The errors that came in the body of an answer with an error status. */
function errorsInBody(error: object): readonly GraphQLFormattedError[] {
  const body =
    'bodyText' in error ? safeJSONParse<{ errors?: unknown } | null>(String(error.bodyText)) : null;
  return Array.isArray(body?.errors) ? body.errors : [];
}

const isTransportError = (error: object): error is TransportError => 'errorType' in error;

const isClientError = (error: object): error is Partial<ClientError> =>
  'graphQLErrors' in error || 'networkError' in error;

/**
 * The one reading of what the GraphQL client rejects with or hands to a screen; nothing for any other error.
 * The client itself has a class for each cause, and none of them survives a copy.
 */
export function toClientError(error: unknown): ClientError | undefined {
  if (typeof error !== 'object' || error === null) return undefined;
  if (CombinedGraphQLErrors.is(error)) return { message: error.message, graphQLErrors: error.errors };
  if (isClientError(error)) {
    const { message = '', graphQLErrors, networkError } = error;
    return { message, graphQLErrors: graphQLErrors ?? [], networkError: networkError ?? undefined };
  }
  if (!isTransportError(error)) return undefined;
  const { name, message, errorType, statusCode, retries, currentAppState, operationName } = error;
  return {
    message,
    graphQLErrors: errorsInBody(error),
    networkError: { name, message, errorType, statusCode, retries, currentAppState, operationName },
  };
}

export const isApolloError = (error: unknown) => toClientError(error) !== undefined;
