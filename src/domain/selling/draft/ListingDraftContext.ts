import { createContext, useContext } from 'react';
import { buildDefaultListingDraft } from './buildDefaultListingDraft';
import type { ListingDraft } from './ListingDraft';

export interface ListingDraftStore {
  draft: ListingDraft;
  /** Lays these fields over the latest draft; a field given as undefined goes. Nested records are replaced whole. */
  updateDraft: (changes: Partial<ListingDraft>) => void;
  /** The same, for work that ends later. */
  asyncUpdateDraft: (changes: Partial<ListingDraft>) => void;
  /** Begins anew and forgets the stored draft. */
  resetDraft: () => void;
  /** Stores this draft, or else the current one. A failure isn't told: the draft in memory stays. */
  saveDraftToDisk: (draft?: ListingDraft) => void;
  clearPostFlowDraftDataFromDisk: (keepPhotos?: boolean) => Promise<void>;
}

/** Outside a post flow there are defaults to read and nothing to change. */
export const LDListingDraftContext = createContext<ListingDraftStore>({
  draft: buildDefaultListingDraft(),
  updateDraft: () => {},
  asyncUpdateDraft: () => {},
  resetDraft: () => {},
  saveDraftToDisk: () => {},
  clearPostFlowDraftDataFromDisk: () => Promise.reject(new Error('No listing is being posted')),
});

export const useListingDraft = () => useContext(LDListingDraftContext);
