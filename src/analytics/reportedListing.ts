import type { Maybe } from './toEventParams';

type Id = string | number;

/** A listing of the server, with what events tell of it. */
export type ReportedListing = Maybe<{
  id: Id;
  listingId: string;
  price: string;
  isFirmOnPrice: boolean;
  owner: Maybe<{ id: Id; profile: Maybe<{ isAutosDealer: boolean }> }>;
  listingCategory: Maybe<{ categoryV2: Maybe<{ l1Id: Id; l2Id: Id; l3Id: Id }> }>;
  fulfillmentDetails: Maybe<{
    buyItNowEnabled: boolean;
    localPickupEnabled: boolean;
    shippingEnabled: boolean;
  }>;
  locationDetails: Maybe<{ locationName: string }>;
  photos: readonly unknown[];
}>;

/** A missing level is sent as the empty text, which the reports tell from an event without category. */
export const listingCategoryParams = ({ listingCategory }: ReportedListing) => {
  const { l1Id, l2Id, l3Id } = listingCategory?.categoryV2 ?? {};
  return { category_id_L1: l1Id ?? '', category_id_L2: l2Id ?? '', category_id_L3: l3Id ?? '' };
};
