import { logEvent } from '../logEvent';
import { AnalyticsElementType, buildClickEventParams } from '../uiEvent';
import { AccountEventName } from './accountNames';
import { BusinessProfileElementNames } from './profileEvents';

/** What people press on the page of a business. */
export function useBusinessAccountAnalytics(screenName: string) {
  const track = (element: BusinessProfileElementNames) => () =>
    logEvent(
      AccountEventName.PublicProfile,
      buildClickEventParams(screenName, element, AnalyticsElementType.Button),
    );
  return {
    trackViewInventoryClick: track(BusinessProfileElementNames.ViewAllInventory),
    trackAboutUsClick: track(BusinessProfileElementNames.AboutUsSeeMore),
    trackWebsiteClick: track(BusinessProfileElementNames.BusinessWebsite),
    trackReviewsClick: track(BusinessProfileElementNames.SeeMoreReviews),
    trackHoursClick: track(BusinessProfileElementNames.Hours),
    trackAddressClick: track(BusinessProfileElementNames.Address),
  };
}
