import { makeVar } from '@apollo/client/cache';
import type { CommunityPostFragment } from '@/graphql/generated/community';
import type { Listing } from '@/graphql/generated/schema';

/** What the tapped tile knew of a listing: shown until the item screen's own answer arrives. */
export const itemDetailPrefillListingDataVar = makeVar<Partial<Listing> | undefined>(undefined);

/** What the list knew of a community post, shown until its own answer arrives. */
export const postPrefillDataVar = makeVar<CommunityPostFragment | undefined>(undefined);
