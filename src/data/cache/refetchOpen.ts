import type { ApolloClient, DocumentNode } from '@apollo/client';

const namesIn = ({ definitions }: DocumentNode) =>
  definitions.flatMap((definition) =>
    definition.kind === 'OperationDefinition' && definition.name ? [definition.name.value] : [],
  );

/**
 * Asks anew what is open of these queries. Nobody waits for it, and it never rejects: each screen shows its own
 * failure.
 */
export function refetchOpen(client: ApolloClient, ...queries: DocumentNode[]) {
  const names = queries.flatMap(namesIn);
  client
    .refetchQueries({ include: 'active', onQueryUpdated: ({ queryName = '' }) => names.includes(queryName) })
    .catch(() => undefined);
}
