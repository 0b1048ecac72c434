import { logEvent } from '@/analytics/logEvent';
import { AnalyticsActionType } from '@/analytics/uiEvent';
import { CouponsElementNames, CouponsScreenNames, CouponsUIEventType } from './couponsNames';

const log = (actionType: AnalyticsActionType, elementName: CouponsElementNames, details: object = {}) =>
  logEvent(CouponsUIEventType, {
    screen_name: CouponsScreenNames.Browse,
    action_type: actionType,
    element_name: elementName,
    ...details,
  });

const logOffer =
  (actionType: AnalyticsActionType, elementName: CouponsElementNames) =>
  (couponId: string, offerId: string) =>
    log(actionType, elementName, { coupon_id: couponId, offer_id: offerId });

const { Click, Scroll, Show } = AnalyticsActionType;

const analytics = {
  trackCouponCompanyLogoClick: logOffer(Click, CouponsElementNames.CompanyLogo),
  trackCouponCompanyNameClick: logOffer(Click, CouponsElementNames.CompanyName),
  trackCouponFeedTileClick: logOffer(Click, CouponsElementNames.CouponTile),
  trackCouponOfferDetailsView: logOffer(Show, CouponsElementNames.RedeemSheet),
  trackCouponOfferView: logOffer(Show, CouponsElementNames.CouponOffer),
  trackEndOfFeedReached: () => log(Scroll, CouponsElementNames.EndOfFeed),
  trackSaveLocationClick: (couponId: string, locationId: string) =>
    log(Click, CouponsElementNames.CouponLocation, { coupon_id: couponId, location_id: locationId }),
  trackUseCouponClick: logOffer(Click, CouponsElementNames.UseCouponButton),
};

/** What people do with coupons. */
export const useCouponsAnalytics = () => analytics;
