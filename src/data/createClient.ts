import { ApolloClient } from '@apollo/client';
import { apolloCache } from './cache/apolloCache';
import { createRequestChain } from './links/createRequestChain';

/** The one client of the app. Make it once. */
export const createClient = (options: Parameters<typeof createRequestChain>[0]) =>
  new ApolloClient({
    cache: apolloCache,
    link: createRequestChain(options),
    devtools: { enabled: false },
    defaultOptions: {
      // Polls and refetches must not bring the loading view back.
      watchQuery: { notifyOnNetworkStatusChange: false },
    },
  });
