import { createContext, useContext } from 'react';
import { buildDefaultListingDraft } from './buildDefaultListingDraft';
import type { ListingDraft } from './ListingDraft';

export interface ListingDraftStore {
  draft: ListingDraft;
  /** Changes fields of the latest draft; one given as undefined goes. Nested records are replaced whole. */
  updateDraft: (changes: Partial<ListingDraft>) => void;
}

/** Draft outside a post flow: there are defaults to read and nothing to change. */
export const LDListingDraftContext = createContext<ListingDraftStore>({
  draft: buildDefaultListingDraft(),
  updateDraft: () => {},
});

export const useListingDraft = () => useContext(LDListingDraftContext);
