import { LDStorageController } from '@/state/storage/LDStorageController';
import { POST_LISTING_DRAFT_STORAGE_KEY } from '@/state/storage/storageKeys';
import type { ListingDraft } from './ListingDraft';

/** Unfinished post of one person: another tab of a browser can hold somebody else's session. */
export const storedPostOf = (ownerId: string) =>
  LDStorageController<ListingDraft>(`${POST_LISTING_DRAFT_STORAGE_KEY}/${ownerId}`);

/** Unfinished post without an owner's name, where older versions kept it. */
export const ownerlessPost = LDStorageController<ListingDraft>(POST_LISTING_DRAFT_STORAGE_KEY);
