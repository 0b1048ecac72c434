import { createContext, useContext } from 'react';
import { buildDefaultListingDraft } from './buildDefaultListingDraft';
import type { ListingDraft } from './ListingDraft';

export interface ListingDraftStore {
  draft: ListingDraft;
  /** Lays these fields over the latest draft; a field given as undefined goes. Nested records are replaced whole. */
  updateDraft: (changes: Partial<ListingDraft>) => void;
}

/** Outside a post flow there are defaults to read and nothing to change. */
export const LDListingDraftContext = createContext<ListingDraftStore>({
  draft: buildDefaultListingDraft(),
  updateDraft: () => {},
});

export const useListingDraft = () => useContext(LDListingDraftContext);
