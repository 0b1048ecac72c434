import { defaultDataIdFromObject, InMemoryCache } from '@apollo/client/cache';
import { cacheSizes } from '@apollo/client/utilities';
import { possibleTypes } from '@/graphql/generated/possibleTypes';
import { chatPolicies } from './policies/chatPolicies';
import { feedPolicies } from './policies/feedPolicies';
import { listingPolicies } from './policies/listingPolicies';
import { paymentPolicies } from './policies/paymentPolicies';
import { peoplePolicies } from './policies/peoplePolicies';
import { verticalPolicies } from './policies/verticalPolicies';

// Results are remembered beside the records. By default there may be so many that a phone runs out of memory.
Object.assign(cacheSizes, {
  'inMemoryCache.executeSelectionSet': 10_000,
  'inMemoryCache.executeSubSelectedArray': 2000,
} satisfies typeof cacheSizes);

const embeddedTypes = new Set<string>();

/** What the server has told so far. Emptied when the session ends. */
export const apolloCache = new InMemoryCache({
  possibleTypes,
  dataIdFromObject(object, context) {
    const id = defaultDataIdFromObject(object, context);
    if (!id && object.__typename) joinSelections(object.__typename);
    return id;
  },
});

/**
 * A record without an id is a part of its parent. Two documents that select different fields of it add to each
 * other; by default the second answer would wipe the first.
 */
function joinSelections(typename: string) {
  if (embeddedTypes.has(typename)) return;
  embeddedTypes.add(typename);
  apolloCache.policies.addTypePolicies({ [typename]: { merge: true } });
}

for (const policies of [
  chatPolicies,
  feedPolicies,
  listingPolicies,
  paymentPolicies,
  peoplePolicies,
  verticalPolicies,
]) {
  apolloCache.policies.addTypePolicies(policies);
}
