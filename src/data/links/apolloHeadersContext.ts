import { ApolloLink } from '@apollo/client/link';
import { getLdApiHeaders } from '@/config/headers/getLdApiHeaders';
import { overlayHeaders } from './overlayHeaders';

/** The app's common headers. They win over what the operation carries, so that every repeat has its own request id. */
export const apolloHeadersContext = new ApolloLink((operation, forward) => {
  operation.setContext(({ headers }) => ({ headers: overlayHeaders(headers, getLdApiHeaders()) }));
  return forward(operation);
});
