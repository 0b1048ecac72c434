import { randomUUID } from '@/platform/device/random';
import { DEFAULT_DRAFT, type ListingDraft } from './ListingDraft';
import { getListingPreferences } from './listingPreferences';

export const buildDefaultListingDraft = (): ListingDraft => ({
  ...DEFAULT_DRAFT,
  ...getListingPreferences(),
  postSessionId: randomUUID(),
});
