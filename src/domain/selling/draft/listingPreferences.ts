import { useEffect } from 'react';
import { LDStorageController } from '@/state/storage/LDStorageController';
import { LISTING_DRAFT_PREFERENCES_STORAGE_KEY } from '@/state/storage/storageKeys';
import type { ListingDraft } from './ListingDraft';

/** What the next posting takes over from the last one. */
export type ListingPreferences = Partial<Pick<ListingDraft, 'firmOnPrice' | 'location' | 'condition'>>;

const stored = LDStorageController<ListingPreferences>(LISTING_DRAFT_PREFERENCES_STORAGE_KEY);
let current: ListingPreferences | undefined;

export const getListingPreferences = () => current;

export function saveListingPreferences(preferences: ListingPreferences) {
  current = preferences;
  // They are a convenience: nobody waits for them or hears of a full disk.
  stored.setItem(preferences).catch(() => undefined);
}

/** Belongs to every log-out: the next user would post from the last one's place. */
export async function clearListingPreferences() {
  current = undefined;
  await stored.removeItem();
}

/** Reads them once a launch. */
export function useListingDraftPreferencesFetchOnce() {
  useEffect(() => {
    stored.getItem().then(
      (preferences) => {
        current ??= preferences;
      },
      () => undefined,
    );
  }, []);
}
