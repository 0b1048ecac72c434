import { ApolloLink } from '@apollo/client/link';

/**
 * The session travels in headers. Cookies that a web page inside the app has left must not speak for somebody
 * else.
 */
export const additionalHttpOptionsLink = new ApolloLink((operation, forward) => {
  operation.setContext({ credentials: 'omit' });
  return forward(operation);
});
