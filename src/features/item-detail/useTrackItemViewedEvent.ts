import { useEffect, useEffectEvent } from 'react';
import { LDItemDetailAnalyticsController } from '@/analytics/item-detail/LDItemDetailAnalyticsController';
import { LdAnalyticsDebug } from '@/data/errors/LdAnalyticsDebug';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { useItemViewedMutation } from '@/graphql/generated/item-viewed';
import { UserSellerType } from '@/graphql/generated/schema';
import { useDeviceId, useDeviceLocation } from '@/state/device';
import { useSearchLocation } from '@/state/useSearchLocation';
import { useItemDetailData } from './ItemDetailDataContext';
import { describeVisit, getItemViewedVariables } from './itemVisit';
import { useItemDetailAnalytics } from './useItemDetailAnalytics';

/** Tells once per opened page that its item was looked at, and in the end for how long. */
export function useTrackItemViewedEvent() {
  const { loadedListing: listing, screenParams: params } = useItemDetailData();
  const { user } = useCurrentUser();
  const deviceId = useDeviceId();
  const [devicePlace] = useDeviceLocation();
  const [searchPlace] = useSearchLocation();
  const [sendItemViewed] = useItemViewedMutation();
  const analytics = useItemDetailAnalytics();
  const visit = listing && { listing, params, viewerId: user && String(user.id) };

  const reportView = useEffectEvent(() => {
    if (!visit) return;
    if (visit.listing.isGoodDeal) analytics.logGoodDealBadgeShow();
    if (visit.listing.vehicleAttributes?.vehicleVin) analytics.logVehicleVinShow();
    if (!visit.listing.owner?.id) {
      LdAnalyticsDebug.logJSError(new Error('No seller id found for listing'), visit.listing.listingId);
      return;
    }
    const deviceLocation = searchPlace
      ? { latitude: searchPlace.lat, longitude: searchPlace.lon }
      : devicePlace;
    // Views are sent without waiting, and one that gets lost is no loss.
    sendItemViewed({ variables: getItemViewedVariables(visit, { deviceId, deviceLocation }) }).catch(
      () => undefined,
    );
    LDItemDetailAnalyticsController.trackItemViewed({
      ...describeVisit(visit),
      buynowEnabled: visit.listing.fulfillmentDetails?.buyItNowEnabled,
      userType: user?.profile?.isAutosDealer ? UserSellerType.AutoDealer : UserSellerType.Consumer,
    });
  });

  const reportDwellTime = useEffectEvent((milliseconds: number) => {
    if (!visit) return;
    LDItemDetailAnalyticsController.trackItemDetailDwellTime({
      ...describeVisit(visit),
      searchSessionId: params.searchSessionId,
      timeSpentOnItemDetails: Math.round(milliseconds / 1000),
    });
  });

  const isLoaded = listing !== undefined;
  useEffect(() => {
    if (!isLoaded) return undefined;
    const start = Date.now();
    reportView();
    return () => reportDwellTime(Date.now() - start);
  }, [isLoaded]);
}
