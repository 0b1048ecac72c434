import { logEvent } from '@/analytics/logEvent';
import { LDSearchEventType } from '@/analytics/search/searchNames';
import { useScreen } from '@/kit/native/LDScreenProvider';
import { FeedElementName, FeedInteractionType } from '../analytics/feedEvents';

export function useFeedGoodDealAnalytics() {
  const { screenName } = useScreen();
  const about = { screen_name: screenName, element_name: FeedElementName.GoodDealBadge };
  return {
    trackGoodDealBadgeImpression: (
      isEnabled: boolean,
      index: number,
      listingId: string,
      price?: string | null,
    ) =>
      logEvent(LDSearchEventType.Browse, {
        ...about,
        good_deal_badge_enabled: isEnabled,
        index,
        listing_id: listingId,
        price,
      }),
    trackGoodDealBadgeAnimationEnd: () =>
      logEvent(LDSearchEventType.Browse, { ...about, type: FeedInteractionType.Animation }),
  };
}
