import { AnalyticsContentType, LDAdElementName, LDAdEventType } from '@/analytics/LDAnalyticsAds';
import { type EventParams, logEvent } from '@/analytics/logEvent';
import { AnalyticsActionType, AnalyticsElementType } from '@/analytics/uiEvent';
import type { AdTrackingPayload } from './adTracking';

const logAdUiEvent = (params: EventParams) => logEvent(LDAdEventType.UI, params);

const trackProductOpened = (contentType: string) => (payload: AdTrackingPayload) =>
  logAdUiEvent({
    screen_name: payload.screenName,
    action_type: AnalyticsActionType.Click,
    element_name: LDAdElementName.Ad,
    element_type: AnalyticsElementType.Tile,
    content_type: contentType,
    ad_id: payload.trackableAd.ldAdId,
    ad_network: payload.trackableAd.adNetwork,
    feed_index: payload.feedIndex,
  });

export const trackProductListingAdModalEvent = trackProductOpened('MODAL');
export const trackProductListingAdLpcEvent = trackProductOpened('LPC');

const OFFER_WALL = 'OfferWall';

const trackOfferWall = (actionType: AnalyticsActionType, elementName: string) => () =>
  logAdUiEvent({
    screen_name: OFFER_WALL,
    action_type: actionType,
    element_name: elementName,
    element_type: AnalyticsElementType.Ad,
    content_type: AnalyticsContentType.Ad,
  });

export const trackOfferWallShowEvent = trackOfferWall(AnalyticsActionType.Show, OFFER_WALL);
export const trackOfferWallCloseEvent = trackOfferWall(AnalyticsActionType.Click, `${OFFER_WALL}Close`);
export const trackOfferWallBackEvent = trackOfferWall(AnalyticsActionType.Click, `${OFFER_WALL}Back`);

/** An ad has covered the screen that this names. */
export const trackInterstitialShown = (screenName: string) =>
  logAdUiEvent({
    screen_name: screenName,
    action_type: AnalyticsActionType.Present,
    element_name: 'Interstitial',
    element_type: AnalyticsElementType.Modal,
  });

export const trackInterstitialClosed = (name: string) =>
  logAdUiEvent({
    screen_name: name,
    action_type: AnalyticsActionType.Click,
    element_name: `${name}Close`,
    element_type: AnalyticsElementType.Ad,
  });
