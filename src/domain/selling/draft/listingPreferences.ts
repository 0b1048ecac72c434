import { useEffect } from 'react';
import { selectSessionUserId } from '@/state/session/sessionUserId';
import { LDStorageController } from '@/state/storage/LDStorageController';
import { LISTING_DRAFT_PREFERENCES_STORAGE_KEY } from '@/state/storage/storageKeys';
import { store } from '@/state/store';
import type { ListingDraft } from './ListingDraft';

/** Listing preferences: what the next posting takes over from the last one. */
export type ListingPreferences = Partial<Pick<ListingDraft, 'firmOnPrice' | 'location' | 'condition'>>;

/** Owner of the preferences: another tab of a browser can hold somebody else's session. */
type StoredPreferences = ListingPreferences & { ownerId?: string };

const stored = LDStorageController<StoredPreferences>(LISTING_DRAFT_PREFERENCES_STORAGE_KEY);
const readUserId = () => selectSessionUserId(store.getState());
let current: ListingPreferences | undefined;

export const getListingPreferences = () => current;

export function saveListingPreferences(preferences: ListingPreferences) {
  current = preferences;
  // Listing preferences are a convenience: nobody waits for them or hears of a full disk.
  stored.setItem({ ...preferences, ownerId: readUserId() }).catch(() => undefined);
}

/** Listing preferences go with every log-out: the next user would post from the last one's place. */
export async function clearListingPreferences() {
  current = undefined;
  await stored.removeItem();
}

/** Listing preferences are read once a launch. */
export function useListingDraftPreferencesFetchOnce() {
  useEffect(() => {
    stored.getItem().then(
      ({ ownerId, ...preferences } = {}) => {
        if (!ownerId || ownerId === readUserId()) current ??= preferences;
      },
      () => undefined,
    );
  }, []);
}
