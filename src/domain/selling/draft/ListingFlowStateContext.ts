import { createContext, useContext } from 'react';
import type { SellingListingFragment } from '@/graphql/generated/listing-dashboard';
import type { Categorization, ListingDraft } from './ListingDraft';

export interface DraftShippability {
  allowShipping?: boolean | null;
  allowBuyNow?: boolean | null;
  shippingEnabledByDefault?: boolean | null;
  shippingDisabledReason?: { title?: string | null; body?: string | null } | null;
}

/** What a seller does: post a new listing, post another like an old one, or change a posted one. */
export type PostingKind = 'new' | 'another' | 'edit';

/** What a post flow learns and decides on its way. */
export interface ListingFlowState {
  kind: PostingKind;
  isPostComplete?: boolean;
  /** What the server recommends for the title. */
  autoCategory?: Categorization;
  /** The category before editing. */
  preEditCategoryId?: string;
  /** The title of the chosen parcel's picture, for reports. */
  packageSize?: string;
  shippability?: DraftShippability;
  /** How it was shipped before something forbade it, such as a price with a digit too many. */
  suspendedShipping?: Pick<ListingDraft, 'shippingEnabled' | 'parcelId' | 'buyItNowEnabled'>;
  /** The edited listing with its promotions. */
  sellFasterListing?: SellingListingFragment;
}

export interface ListingFlowStateStore {
  flowState: ListingFlowState;
  /** Lays these fields over the latest state. */
  updateFlowState: (changes: Partial<ListingFlowState>) => void;
}

export const LDListingFlowStateContext = createContext<ListingFlowStateStore>({
  flowState: { kind: 'new' },
  updateFlowState: () => {},
});

export const useListingFlowState = () => useContext(LDListingFlowStateContext);
