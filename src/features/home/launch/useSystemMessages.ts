import { useApolloClient } from '@apollo/client/react';
import { LdAnalyticsDebug } from '@/data/errors/LdAnalyticsDebug';
import { useGetSystemMessagesQuery } from '@/graphql/generated/app';
import { ACKNOWLEDGE_TAKEOVER } from '@/graphql/generated/takeover';
import { useHasAuthTokens } from '@/state/session/session';

/** What the server has to tell people when the app starts. */
export function useSystemMessages() {
  const client = useApolloClient();
  // System messages are in the cache: the app's start has asked for them along with all else.
  const { data } = useGetSystemMessagesQuery({
    variables: { hasAuthTokens: useHasAuthTokens() },
    fetchPolicy: 'cache-only',
  });
  const systemMessages = data?.systemMessages;

  function acknowledgeTakeover() {
    const uuid = systemMessages?.takeover?.uuid;
    if (!uuid) return;
    client.mutate({ mutation: ACKNOWLEDGE_TAKEOVER, variables: { uuid } }).catch((error) => {
      LdAnalyticsDebug.logError(error, 'App load system message acknowledgment error.');
    });
  }
  return { systemMessages, acknowledgeTakeover };
}
