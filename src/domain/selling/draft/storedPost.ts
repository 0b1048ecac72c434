import { LDStorageController } from '@/state/storage/LDStorageController';
import { POST_LISTING_DRAFT_STORAGE_KEY } from '@/state/storage/storageKeys';
import type { ListingDraft } from './ListingDraft';

/** The unfinished post of one person: another tab of a browser can hold somebody else's session. */
export const storedPostOf = (ownerId: string) =>
  LDStorageController<ListingDraft>(`${POST_LISTING_DRAFT_STORAGE_KEY}/${ownerId}`);

/** Where older versions kept it, without a name. */
export const ownerlessPost = LDStorageController<ListingDraft>(POST_LISTING_DRAFT_STORAGE_KEY);
