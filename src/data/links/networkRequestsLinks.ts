import { ApolloLink } from '@apollo/client/link';
import { ErrorLink } from '@apollo/client/link/error';
import { tap } from 'rxjs';
import { addNetworkRequest, type RequestStatus } from '@/state/slices/network';
import { store } from '@/state/store';
import { isConnectionError } from '../errors/ErrorType';
import { toClientError } from '../errors/toClientError';

const getStatus = (error: unknown): RequestStatus => {
  if (toClientError(error)?.graphQLErrors.length) return 'graphql-error';
  return isConnectionError(error) ? 'network-error' : 'server-error';
};

/** Request outcomes go to the store: the offline banner tells from them whether the app is cut off. */
export const onSuccessLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(tap(() => store.dispatch(addNetworkRequest({ status: 'success' })))),
);

export const onErrorLink = new ErrorLink(({ error }) => {
  store.dispatch(addNetworkRequest({ status: getStatus(error) }));
});
