import { ApolloLink } from '@apollo/client/link';
import { LdAnalyticsDebug } from '../errors/LdAnalyticsDebug';

const WINDOW = 1000;

let windowStart = 0;
const sent = new Set<string>();

/** Tells developers of queries that go out twice within a second: an effect or a screen asks too often. */
export const debugLogDuplicateCallsLink = new ApolloLink((operation, forward) => {
  if (__DEV__ && operation.operationType === 'query') {
    if (Date.now() - windowStart > WINDOW) {
      windowStart = Date.now();
      sent.clear();
    }
    const call = `${operation.operationName} ${JSON.stringify(operation.variables)}`;
    if (sent.has(call)) LdAnalyticsDebug.logInfo(`Duplicate GraphQL call: ${operation.operationName}`);
    sent.add(call);
  }
  return forward(operation);
});
