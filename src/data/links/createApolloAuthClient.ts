import { ApolloClient, InMemoryCache } from '@apollo/client';
import { createApolloHttpLink } from './createApolloHttpLink';

/** Token renewal is given up after so many milliseconds, as every request of the app waits for it. */
const RENEWAL_TIMEOUT = 15_000;

/** A client past the links of the app's own, for the one request that must not wait for itself. */
export const createApolloAuthClient = (getGraphQlUrl: () => string) =>
  new ApolloClient({
    link: createApolloHttpLink(getGraphQlUrl, RENEWAL_TIMEOUT),
    cache: new InMemoryCache(),
    devtools: { enabled: false },
  });
