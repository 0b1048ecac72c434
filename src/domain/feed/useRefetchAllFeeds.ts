import { useApolloClient } from '@apollo/client/react';
import { getMainDefinition } from '@apollo/client/utilities';
import type { DocumentNode } from 'graphql';

/** Feed queries answer under this name, whatever their own field. */
const isFeed = (document: DocumentNode) =>
  getMainDefinition(document).selectionSet.selections.some(
    (field) => field.kind === 'Field' && (field.alias ?? field.name).value === 'modularFeed',
  );

/** Feeds that are mounted are loaded anew, say after somebody has been blocked. */
export function useRefetchAllFeeds() {
  const client = useApolloClient();
  return {
    refetchAllFeeds: () =>
      client.refetchQueries({ include: 'active', onQueryUpdated: ({ query }) => isFeed(query) }),
  };
}
