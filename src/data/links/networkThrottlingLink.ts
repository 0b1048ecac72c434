import { ApolloLink } from '@apollo/client/link';
import { type Observable, of, throwError } from 'rxjs';
import {
  addNetworkRequest,
  type NetworkThrottle,
  type RequestStatus,
  selectNetworkThrottle,
} from '@/state/slices/network';
import { store } from '@/state/store';
import type { TransportError } from '../errors/toClientError';
import { createGraphQLErrorFixture } from './fixtures';

interface Pretence {
  status: RequestStatus;
  answer(): Observable<ApolloLink.Result>;
}

const fail = (message: string, details: Partial<TransportError>) => () =>
  throwError(() => Object.assign(new Error(message), details));

const pretences: Partial<Record<NetworkThrottle, Pretence>> = {
  error: { status: 'graphql-error', answer: () => of({ errors: [createGraphQLErrorFixture()] }) },
  'network-error': {
    status: 'server-error',
    answer: fail('The server answers 500, as a developer has chosen', {
      errorType: 'status',
      statusCode: 500,
    }),
  },
  'no-internet': {
    status: 'network-error',
    answer: fail('No connection, as a developer has chosen', { errorType: 'connection' }),
  },
};

/** Lets developers see the app with a network that fails. It records outcomes itself, being the outermost link. */
export const networkThrottlingLink = new ApolloLink((operation, forward) => {
  const pretence = pretences[selectNetworkThrottle(store.getState())];
  if (!pretence) return forward(operation);
  store.dispatch(addNetworkRequest({ status: pretence.status }));
  return pretence.answer();
});
