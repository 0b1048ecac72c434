import { toClientError } from './toClientError';

export enum ErrorType {
  /** Any error that isn't one of the kinds below. */
  ERROR = 'error',
  /** The request wasn't completed. */
  NETWORK_ERROR = 'network-error',
  /** The server answered with errors. */
  GRAPHQL_ERROR = 'graphql-error',
  /** A component failed while it was drawn. */
  ERROR_BOUNDARY = 'error-boundary',
}

/** The kind of an error. One that was written onto it earlier stays. */
export function getErrorType(error: unknown): string | undefined {
  if (!error) return undefined;
  if (typeof error === 'object' && 'type' in error && typeof error.type === 'string' && error.type) {
    return error.type;
  }
  const clientError = toClientError(error);
  if (clientError?.networkError) return ErrorType.NETWORK_ERROR;
  return clientError?.graphQLErrors.length ? ErrorType.GRAPHQL_ERROR : ErrorType.ERROR;
}

/** Thrown texts and frozen objects can't carry a kind; they are reported without one. */
export function setErrorType(error: unknown, type: string | undefined) {
  if (typeof error === 'object' && error !== null) Reflect.set(error, 'type', type);
}

export const getStatusCode = (error: unknown) => toClientError(error)?.networkError?.statusCode;

/** Whether the server was never reached. Reads plain fields only, as dialogs get a copy of the error. */
export function isConnectionError(error: unknown): boolean {
  const failure = toClientError(error)?.networkError;
  return failure?.errorType === 'connection' || failure?.errorType === 'timeout';
}
