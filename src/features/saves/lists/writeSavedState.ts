import type { ApolloCache } from '@apollo/client';

/** Whether any list holds a listing: hearts and "Saved" follow wherever the listing is shown. */
export const writeSavedState = (cache: ApolloCache, listingId: string, isSaved: boolean) =>
  cache.modify({
    id: cache.identify({ __typename: 'Listing', listingId }),
    fields: { saved: () => isSaved },
  });
