import { ApolloLink } from '@apollo/client/link';
import type { HeaderMap } from '@/config/headers/getLdApiHeaders';
import { overlayHeaders } from './overlayHeaders';

/**
 * Adds headers to every operation. A header that the operation carries already stays: a request that is repeated
 * with a renewed session must not fall back to the old one.
 */
export const createHeaderLink = (getHeaders: () => HeaderMap) =>
  new ApolloLink((operation, forward) => {
    operation.setContext(({ headers }) => ({ headers: overlayHeaders(getHeaders(), headers) }));
    return forward(operation);
  });
