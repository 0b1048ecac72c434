import type { ListingCondition } from '@/graphql/generated/schema';

export const CONDITIONS: Record<ListingCondition, string> = {
  NEW: 'New',
  REFURBISHED: 'Refurbished',
  OPEN_BOX: 'Open box',
  USED: 'Used',
  BROKEN: 'For parts',
  OTHER: 'Other',
};
