import { ServerError, ServerParseError, toErrorLike } from '@apollo/client/errors';
import { ApolloLink } from '@apollo/client/link';
import { BaseHttpLink } from '@apollo/client/link/http';
import { catchError, type Observable, TimeoutError, throwError, timeout } from 'rxjs';
import type { TransportErrorType } from '../errors/toClientError';
import { fetchUnlessAsked, printOnOneLine } from './askAhead';

const isAborted = (operation: ApolloLink.Operation) =>
  operation.getContext().fetchOptions?.signal?.aborted === true;

/** Cancelled requests fail with this error, as callers may abort with any reason, or none. */
const abortError = () => Object.assign(new Error('The request was cancelled'), { name: 'AbortError' });

function getErrorType(error: unknown): TransportErrorType {
  if (error instanceof TimeoutError) return 'timeout';
  if (ServerError.is(error)) return 'status';
  return ServerParseError.is(error) ? 'body' : 'connection';
}

const fail = (error: object, errorType: TransportErrorType) =>
  throwError(() => Object.assign(error, { errorType }));

/** Sends operations over HTTP. Every failure says of what kind it is. */
export function createApolloHttpLink(getGraphQlUrl: () => string, milliseconds = 60_000) {
  const http = new BaseHttpLink({ uri: getGraphQlUrl, print: printOnOneLine, fetch: fetchUnlessAsked });
  return new ApolloLink((operation, forward): Observable<ApolloLink.Result> => {
    if (isAborted(operation)) return fail(abortError(), 'aborted');
    return http.request(operation, forward).pipe(
      timeout({ first: milliseconds }),
      catchError((error) =>
        isAborted(operation) ? fail(abortError(), 'aborted') : fail(toErrorLike(error), getErrorType(error)),
      ),
    );
  });
}
