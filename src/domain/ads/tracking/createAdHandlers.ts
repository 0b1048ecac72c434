import { LDAnalyticsAds } from '@/analytics/LDAnalyticsAds';
import { AnalyticsActionType, AnalyticsElementType } from '@/analytics/uiEvent';
import { messageOf } from '@/data/errors/messageOf';
import { AdTileType } from '@/graphql/generated/schema';
import { secureAddress } from '@/navigation/links/secureAddress';
import { LDUrlUtilities } from '@/navigation/url/LDUrlUtilities';
import { callPixel } from '@/platform/network/pixel';
import { afterPaint } from '@/platform/screen/afterPaint';
import type { createAdRegistry } from '../adRegistry';
import type { AdClickPayload, AdLoadPayload, AdTrackingPayload, TrackableAd } from './adTracking';
import { clickReturns } from './clickReturns';
import { getPrebiddingErrorsFromLoadResult } from './getPrebiddingErrorsFromLoadResult';

export type LogAdEvent = (
  adId: string | null | undefined,
  adNetwork: string | null | undefined,
  eventType: string,
  errorMessage?: string,
) => void;

/** An address that never answers is given up in the end. */
const MOST_REPEATS = 3;

async function call(url: string | null | undefined) {
  const address = secureAddress(url);
  if (!address) throw new Error('This is no address of a page');
  await callPixel(address);
}

/** Report addresses without parameters to add stay as their owner has written them. */
const withParams = (url: string | null | undefined, params: AdClickPayload['queryParams']) =>
  url && params ? LDUrlUtilities.appendQueryParams(url, params) : url;

const describe = ({ trackableAd, ...payload }: AdTrackingPayload) => ({
  screenName: payload.screenName,
  adId: trackableAd.ldAdId,
  adNetwork: trackableAd.adNetwork,
  adRequestId: trackableAd.adRequestId,
  experimentId: trackableAd.adExperimentId,
  experimentDataHash: trackableAd.experimentDataHash,
  searchId: trackableAd.searchId,
  feedIndex: payload.feedIndex,
  itemId: payload.itemId,
  contentType: payload.contentType,
});

/** Ad reports, to the ad's owner and the app's analytics. People never notice a failed one. */
export function createAdHandlers(adRegistry: ReturnType<typeof createAdRegistry>, log: LogAdEvent) {
  const lastClicks = new Map<string, number>();

  /** Impressions: each address hears of one in a run of the app, also if its first calls were lost. */
  async function reportOnce(
    url: string,
    payload: AdTrackingPayload,
    eventType: string,
    isRepeated = false,
    repeatsLeft = MOST_REPEATS,
  ) {
    const { trackableAd, onImpressionError } = payload;
    const { ldAdId, adNetwork } = trackableAd;
    if (!adRegistry.addTrackingUrl(url, ldAdId ?? undefined) && !isRepeated) return;
    try {
      // Impressions are reported while somebody scrolls: the next rows come first.
      await new Promise<void>((resolve) => {
        afterPaint(resolve);
      });
      await call(url);
      log(ldAdId, adNetwork, eventType);
      adRegistry.repeatLostReports();
    } catch (error) {
      adRegistry.removeTrackingUrl(url);
      if (repeatsLeft > 0)
        adRegistry.keepLostReport(
          () => void reportOnce(url, payload, eventType, isRepeated, repeatsLeft - 1),
        );
      onImpressionError?.(error);
      log(ldAdId, adNetwork, `${eventType}_failed`, messageOf(error));
      LDAnalyticsAds.trackFailedImpression({
        adId: ldAdId,
        impressionFeedbackUrl: url,
        error: messageOf(error),
      });
    }
  }

  const reportReturn = (url: string) => {
    call(url).catch(() => undefined);
  };

  function isRepeatedClick({ ldAdId, adSettings }: TrackableAd) {
    const pause = adSettings?.repeatClickRefractoryPeriodMillis;
    if (!pause || !ldAdId) return false;
    if (Date.now() - (lastClicks.get(ldAdId) ?? -Infinity) < pause) return true;
    lastClicks.set(ldAdId, Date.now());
    return false;
  }

  return {
    handleAdImpressionTracking(payload: AdTrackingPayload) {
      for (const url of payload.trackableAd.impressionUrls ?? []) void reportOnce(url, payload, 'impression');
      LDAnalyticsAds.trackTile({
        ...describe(payload),
        actionType: AnalyticsActionType.Show,
        elementType: AnalyticsElementType.Ad,
      });
    },

    handleViewableAdImpressionTracking(payload: AdTrackingPayload) {
      const { viewableImpressionUrls, impressionFeedbackUrl, tileType } = payload.trackableAd;
      if (viewableImpressionUrls) {
        for (const url of viewableImpressionUrls) void reportOnce(url, payload, 'viewable_impression');
      } else if (impressionFeedbackUrl) {
        // Google ads: Google counts by itself which impressions are the same.
        const isRepeated = tileType === AdTileType.GoogleDisplayTileAd;
        void reportOnce(impressionFeedbackUrl, payload, 'impression_feedback_url', isRepeated);
      }
    },

    handleAdClickTracking({ onClickLog, queryParams, ...payload }: AdClickPayload) {
      const { ldAdId, adNetwork, clickFeedbackUrl, clickReturnUrl } = payload.trackableAd;
      if (isRepeatedClick(payload.trackableAd)) {
        log(ldAdId, adNetwork, 'click_failed', 'Too many clicks in a short period of time');
        return;
      }
      onClickLog?.();
      LDAnalyticsAds.trackTile({
        ...describe(payload),
        actionType: AnalyticsActionType.Click,
        elementType: AnalyticsElementType.Ad,
      });
      call(withParams(clickFeedbackUrl, queryParams)).then(
        () => log(ldAdId, adNetwork, 'click'),
        (error) => {
          if (ldAdId) lastClicks.delete(ldAdId);
          log(ldAdId, adNetwork, 'click_failed', messageOf(error));
        },
      );
      if (clickReturnUrl) clickReturns.await(clickReturnUrl, reportReturn);
    },

    /** Click returns: the page that a click has opened inside the app is closed again. */
    handleInAppClickReturnUrl({ clickReturnUrl }: TrackableAd) {
      if (clickReturnUrl) clickReturns.report(clickReturnUrl, reportReturn);
    },

    handleAdLoadedTracking(payload: AdLoadPayload) {
      LDAnalyticsAds.trackRequest({ ...describeRequest(payload), status: 'loaded' });
      for (const error of getPrebiddingErrorsFromLoadResult(payload)) LDAnalyticsAds.trackError(error);
    },

    handleAdFailedToLoadTracking(payload: AdLoadPayload, message: string) {
      const { ldAdId, clientId } = payload.trackableAd;
      LDAnalyticsAds.trackRequest({ ...describeRequest(payload), status: 'failed' });
      LDAnalyticsAds.trackError({
        ad_id: ldAdId,
        ad_unit: clientId,
        error_message: message,
        error_type: 'load',
        request_origin: payload.requestOrigin,
      });
    },
  };
}

const describeRequest = ({ trackableAd, screenName }: AdLoadPayload) => ({
  screenName,
  adNetwork: trackableAd.adNetwork ?? 'google',
  adRequestId: trackableAd.adRequestId,
  experimentId: trackableAd.adExperimentId,
  searchId: trackableAd.searchId,
});
