import type { ApolloClient } from '@apollo/client';
import { useApolloClient } from '@apollo/client/react';
import { useEffect, useState } from 'react';
import { forgetAhead, readAhead } from '@/data/links/askAhead';
import { GetModularFeedDocument } from '@/graphql/generated/feed';
import type { ModularFeedInput } from '@/graphql/generated/schema';

function putIntoCache(client: ApolloClient, input: ModularFeedInput) {
  const variables = { withDebugInformation: false, input };
  const data = readAhead('GetModularFeed', GetModularFeedDocument, variables);
  // Nobody else shows it yet, and telling them would have components drawn while this one is.
  if (data) client.writeQuery({ query: GetModularFeedDocument, variables, data, broadcast: false });
  return Boolean(data);
}

/**
 * Whether the client's cache holds the answer to this question of the first screen, which was asked before there was a
 * client. It does so until another question is asked: Home is then drawn with its listings at once.
 */
export function useAnswerAhead(input: ModularFeedInput) {
  const client = useApolloClient();
  const question = JSON.stringify(input);
  const [answered, setAnswered] = useState(() => (putIntoCache(client, input) ? question : undefined));
  if (answered && answered !== question) setAnswered(undefined);
  useEffect(() => {
    if (answered) forgetAhead();
  }, [answered]);
  return answered === question;
}
