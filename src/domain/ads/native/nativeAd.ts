import type { CustomNativeAdTileFragment } from '@/graphql/generated/ad-tiles';
import { AdTileType } from '@/graphql/generated/schema';
import type { TrackableAd } from '../tracking/adTracking';
import { getInternalEventUrls } from './eventUrls';

export type CustomNativeAdRecord = NonNullable<CustomNativeAdTileFragment['customNativeAd']>;

/** The ad as its reports need it: their addresses come in a list of their own. */
export function toTrackableAd({
  ldAdId,
  adNetwork,
  adRequestId,
  adExperimentId,
  experimentDataHash,
  adSettings,
  eventUrls,
}: Partial<Omit<CustomNativeAdRecord, 'adSettings'>> & Pick<TrackableAd, 'adSettings'>): TrackableAd {
  const urls = getInternalEventUrls(eventUrls);
  return {
    ldAdId,
    adNetwork,
    adRequestId,
    adExperimentId,
    experimentDataHash,
    adSettings,
    tileType: AdTileType.CustomNativeTileAd,
    impressionUrls: urls.impressionClickUrl,
    viewableImpressionUrls: urls.viewableImpressionUrls,
    clickFeedbackUrl: urls.itemClickUrl,
    clickReturnUrl: urls.clickReturnUrl,
  };
}
