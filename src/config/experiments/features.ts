import { useExperiment, useFeatureGate, useStatsigClient } from './useExperiment';

/** Features that several rooms ask about; a switch with a single reader is read there. */

export const useGBBTierConfigEnabled = () => ({
  isGBBTierConfigEnabled: useExperiment('sell_gbb_tier_config').get('enabled'),
});

export const useMyListingsUI = () => ({
  isNewListingsUIEnabled: useExperiment('sell_my_listings_ui').get('enabled'),
});

export const usePromotedSwitchingPurchaseFlow = () => ({
  isPurchaseFlowSwitched: useExperiment('sell_promoted_switching_purchase_flow').get('enabled'),
});

export const useGoodDealBadge = () => {
  const { browse, search } = useExperiment('disc_good_deal_badge').value;
  return { showGoodDealBadgeBrowse: browse, showGoodDealBadgeSearch: search };
};

export const usePremiumChatExperience = () => {
  const { enabled, newChatBannerText, existingChatBannerText } =
    useExperiment('premium_chat_experience').value;
  return { premiumChatEnabled: enabled, newChatBannerText, existingChatBannerText };
};

export const useEarlyAccessItemsHomeAndSearch = ({
  isEligibleForEarlyAccess,
}: {
  isEligibleForEarlyAccess: boolean;
}) => useExperiment('premium_early_access').get('homeAndSearch') && isEligibleForEarlyAccess;

/** The texts that a seller sees; an empty one turns its use off. */
export const usePremiumEarlyAccessSellerMessaging = () => {
  const { listingsMessage, postedMessage } = useExperiment('premium_early_access').value;
  return { listingsMessage, postedMessage };
};

/** Whether sellers are offered the place of a listing for their profile. */
export const useIsLocationUpdateModalEnabled = () => ({
  value: useExperiment('core_location_update').get('showInPostFlow'),
});

export const useCommunityExperimentTabEnabled = () => ({
  isCommunityEnabled: useExperiment('loop_community').get('isEnabled'),
});

/** Whether people meet the community in more places. What depends on it waits while it isn't known. */
export const useCommunityExposureIncreaseExperiment = () => ({
  communityExposureIncreaseEnabled: useExperiment('loop_community_exposure_increase').get('enabled'),
  isLoading: useStatsigClient().client.loadingStatus === 'Loading',
});

/** Whether people are invited to ask the neighbors about an item. */
export function useCanAskCommunityAboutItems(): boolean {
  const { isCommunityEnabled } = useCommunityExperimentTabEnabled();
  const { communityExposureIncreaseEnabled } = useCommunityExposureIncreaseExperiment();
  return isCommunityEnabled || communityExposureIncreaseEnabled;
}

type CarListing = { isAutosPost?: boolean; isSellerAutosDealer?: boolean; zipcode?: string | null };

/** Verified checkout is for cars of private sellers whose ZIP code is known. */
export const useCheckAutosVerifiedCheckoutEligibility = () => {
  const isEnabled = useExperiment('autos_verified_checkout').get('enabled');
  return {
    checkAutosVerifiedCheckoutEligibility: ({ isAutosPost, isSellerAutosDealer, zipcode }: CarListing) =>
      Boolean(isEnabled && isAutosPost && !isSellerAutosDealer && zipcode),
  };
};

export const useAutosVerifiedCheckoutEnabled = (listing: CarListing) => ({
  autosVerifiedCheckoutEnabled:
    useCheckAutosVerifiedCheckoutEligibility().checkAutosVerifiedCheckoutEligibility(listing),
});

/** Whether people's pages are the newer ones. */
export const useIsPublicProfileScreenEnabled = () => ({
  isPublicProfileScreenEnabled: useFeatureGate('tns_public_profile').value,
});
