import { logAppsflyerEvent } from './appsflyer';
import { type EventParams, logEvent } from './logEvent';
import { ownNames } from './ownNames';
import { type Maybe, toEventParams } from './toEventParams';
import { AnalyticsActionType, type AnalyticsElementType } from './uiEvent';

/** The network of the ads that the marketplace serves itself. */
export const LDAdNetwork = 'lindora';

export const LDAdEventType = {
  Request: 'inappads_requested_event',
  UI: 'inappads_ui_event',
  FailedImpression: 'inappads_impression_failed_event',
  Error: 'inappads_error',
} as const;

export const LDAdEventAppsFlyerName = { InAppAdsClick: 'inappads_click' } as const;

export const LDAdScreenName = ownNames('Search', 'Browse', 'Category', 'Inbox', 'ItemDetail');

export const LDAdElementName = ownNames('Ad');

export const AnalyticsContentType = ownNames('Ad');

type AdRequest = { screenName: string; adNetwork: string } & Maybe<{
  adQuery: string;
  adRequestId: string;
  numAdsRequested: number;
  experimentId: string;
  experimentDataHash: string;
  searchId: string;
  status: string;
}>;

type AdTile = {
  actionType: AnalyticsActionType;
  elementType: AnalyticsElementType;
  screenName: string;
} & Maybe<{
  adId: string;
  adNetwork: string;
  adRequestId: string;
  experimentId: string;
  experimentDataHash: string;
  searchId: string;
  feedIndex: number;
  itemId: string;
  contentType: string;
  feedLocation: string;
  columnSpan: number;
  searchQuery: string;
  moduleType: string;
  moduleId: string;
  status: string;
}>;

type FailedImpression = Maybe<{
  adId: string;
  clickFeedbackUrl: string;
  clickReturnUrl: string;
  impressionFeedbackUrl: string;
  error: string;
}>;

export const LDAnalyticsAds = {
  trackRequest: (request: AdRequest): void => logEvent(LDAdEventType.Request, toEventParams(request)),

  /** A click on an ad of the marketplace itself counts for attribution too. */
  trackTile: ({ searchQuery, ...tile }: AdTile): void => {
    const params = { ...toEventParams(tile), element_name: LDAdElementName.Ad, searchQuery };
    logEvent(LDAdEventType.UI, params);
    if (tile.actionType === AnalyticsActionType.Click && tile.adNetwork === LDAdNetwork) {
      logAppsflyerEvent(LDAdEventAppsFlyerName.InAppAdsClick, params);
    }
  },

  trackError: (error: EventParams): void => logEvent(LDAdEventType.Error, error),

  trackFailedImpression: (impression: FailedImpression): void =>
    logEvent(LDAdEventType.FailedImpression, toEventParams(impression)),
};
