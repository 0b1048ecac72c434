import { ApolloLink } from '@apollo/client/link';
import { catchError, defer, retry, throwError, timer } from 'rxjs';
import { appState } from '@/platform/device/appState';
import { toClientError } from '../errors/toClientError';

/** Pause before a repeat: half a second, then twice as long each time. */
export const pauseBeforeRepeat = (attempt: number) => timer(250 * 2 ** attempt);

/**
 * Repeats a query whose connection was lost, as often as its caller asks. Not one that has taken all the time it may
 * take: people have waited a minute for it, and must hear of it before they have waited four.
 */
export const createRetryLink = () =>
  new ApolloLink((operation, forward) => {
    const { httpOptions } = operation.getContext();
    const count = operation.operationType === 'query' ? (httpOptions?.maxConnectionRetries ?? 0) : 0;
    let attempt = 0;
    return defer(() => {
      attempt += 1;
      return forward(operation);
    }).pipe(
      catchError((error: object) =>
        throwError(() =>
          Object.assign(error, {
            retries: { attempt, remaining: count + 1 - attempt },
            currentAppState: appState.current(),
          }),
        ),
      ),
      retry({
        count,
        delay: (error) =>
          toClientError(error)?.networkError?.errorType === 'connection'
            ? pauseBeforeRepeat(attempt)
            : throwError(() => error),
      }),
    );
  });
