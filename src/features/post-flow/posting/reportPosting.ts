import { LDPostFlowAnalyticsController } from '@/analytics/post-flow/LDPostFlowAnalyticsController';
import { isCarsAndTrucks } from '@/config/categories/categoryRules';
import { GraphGQLErrorParser } from '@/data/errors/GraphGQLErrorParser';
import type { ListingDraft } from '@/domain/selling/draft/ListingDraft';
import type { ListingFlowState } from '@/domain/selling/draft/ListingFlowStateContext';
import type { PostedListing } from '@/domain/selling/useItemPost';
import { AutoCategorizationAction, SellerType } from '@/graphql/generated/schema';

export function getSellerType({ owner }: PostedListing): SellerType {
  const isDealer = owner?.profile?.isAutosDealer || owner?.profile?.isSubPrimeDealer;
  return isDealer ? SellerType.Dealer : SellerType.PrivateParty;
}

export const isVehicle = ({ listingCategory }: PostedListing) =>
  isCarsAndTrucks(listingCategory?.categoryV2?.id);

export function reportPosted(listing: PostedListing, draft: ListingDraft, flowState: ListingFlowState) {
  const attributes = isVehicle(listing) ? draft.vehicleDetails : draft.dynamicAttributes;
  LDPostFlowAnalyticsController.trackSuccessfulCreateOrUpdateListing(listing, {
    packageSize: flowState.packageSize,
    isEditing: flowState.kind === 'edit',
    isCategorizationEnforced: flowState.autoCategory?.action === AutoCategorizationAction.Enforce,
    sellerType: getSellerType(listing),
    otherAttributes: JSON.stringify(attributes),
  });
}

export function reportFailed(error: unknown, draft: ListingDraft, { kind }: ListingFlowState) {
  const uuids = (draft.photos ?? []).flatMap(({ uuid }) => uuid ?? []);
  LDPostFlowAnalyticsController.trackFailedToCreateOrUpdateListing({
    isEditing: kind === 'edit',
    listingId: draft.listingId,
    coverPhotoUuid: draft.coverPhotoSquare?.uuid,
    totalPhotoCount: draft.photos?.length ?? 0,
    photosWithUuidCount: uuids.length,
    uuids,
    title: draft.title,
    categoryId: draft.categoryId,
    error: JSON.stringify(GraphGQLErrorParser(error) ?? {}),
  });
}
