import { ListingState } from '@/graphql/generated/schema';

export type ItemStatus = 'Available' | 'Sold' | 'Archived';

const { Deleted, Incomplete, Removed, Pending, Unlisted, Sold } = ListingState;

const archived: readonly unknown[] = [Deleted, Incomplete, Removed, Pending, Unlisted];

/** Whether a saved item can still be bought. */
export function getItemStatus(state: ListingState | null): ItemStatus {
  if (archived.includes(state)) return 'Archived';
  return state === Sold ? 'Sold' : 'Available';
}
