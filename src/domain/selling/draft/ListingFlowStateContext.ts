import { createContext, useContext } from 'react';
import type { SellingListingFragment } from '@/graphql/generated/listing-dashboard';
import type { Categorization, ListingDraft } from './ListingDraft';

export interface DraftShippability {
  allowShipping?: boolean | null;
  allowBuyNow?: boolean | null;
  shippingEnabledByDefault?: boolean | null;
  shippingDisabledReason?: { title?: string | null; body?: string | null } | null;
}

/** Posting kind: a new listing, another like an old one, or changes to a posted one. */
export type PostingKind = 'new' | 'another' | 'edit';

/** Flow state: what a post flow learns and decides on its way. */
export interface ListingFlowState {
  kind: PostingKind;
  isPostComplete?: boolean;
  /** Category that the server recommends for the title. */
  autoCategory?: Categorization;
  /** The category before editing. */
  preEditCategoryId?: string;
  /** The draft before editing. */
  preEditDraft?: ListingDraft;
  /** Package size: the title of the chosen parcel's picture, for reports. */
  packageSize?: string;
  shippability?: DraftShippability;
  /** Suspended shipping, as it was before something forbade it, such as a price with a digit too many. */
  suspendedShipping?: Pick<ListingDraft, 'shippingEnabled' | 'parcelId' | 'buyItNowEnabled'>;
  /** The edited listing with its promotions. */
  sellFasterListing?: SellingListingFragment;
}

export interface ListingFlowStateStore {
  flowState: ListingFlowState;
  /** Changes fields of the latest flow state. */
  updateFlowState: (changes: Partial<ListingFlowState>) => void;
}

export const LDListingFlowStateContext = createContext<ListingFlowStateStore>({
  flowState: { kind: 'new' },
  updateFlowState: () => {},
});

export const useListingFlowState = () => useContext(LDListingFlowStateContext);
