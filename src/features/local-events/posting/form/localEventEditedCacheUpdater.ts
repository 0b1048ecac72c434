import type { ApolloCache } from '@apollo/client/cache';
import type { CreateOrUpdateLocalEventPostMutation } from '@/graphql/generated/events';

/** As its page and its poster's list know an event. */
const RECORDS = ['LocalEventDetails', 'MyLocalEvent'];

/** Shows what has been changed at once; a new event isn't known anywhere yet. */
export const localEventEditedCacheUpdater =
  (id: string | undefined) =>
  (cache: ApolloCache, { data }: { data?: CreateOrUpdateLocalEventPostMutation | null }) => {
    const posted = data?.createOrUpdateLocalEventPost?.eventPosted;
    if (!id || !posted) return;
    const { __typename, ...changed } = posted;
    const fields = Object.fromEntries(Object.entries(changed).map(([name, value]) => [name, () => value]));
    for (const record of RECORDS) cache.modify({ id: cache.identify({ __typename: record, id }), fields });
  };
