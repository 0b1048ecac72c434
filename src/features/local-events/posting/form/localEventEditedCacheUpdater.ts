import type { ApolloCache } from '@apollo/client/cache';
import type { CreateOrUpdateLocalEventPostMutation } from '@/graphql/generated/events';

/** Cached types of an event: that of its page and that of its poster's list. */
const RECORDS = ['LocalEventDetails', 'MyLocalEvent'];

/** Edited events show their changes at once; a new event isn't known anywhere yet. */
export const localEventEditedCacheUpdater =
  (id: string | undefined) =>
  (cache: ApolloCache, { data }: { data?: CreateOrUpdateLocalEventPostMutation | null }) => {
    const posted = data?.createOrUpdateLocalEventPost?.eventPosted;
    if (!id || !posted) return;
    const { __typename, ...changed } = posted;
    const fields = Object.fromEntries(Object.entries(changed).map(([name, value]) => [name, () => value]));
    for (const record of RECORDS) cache.modify({ id: cache.identify({ __typename: record, id }), fields });
  };
