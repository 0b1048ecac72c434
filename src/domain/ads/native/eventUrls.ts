import type { CustomNativeAdTileFragment } from '@/graphql/generated/ad-tiles';
import { EventUrlType } from '@/graphql/generated/schema';

type EventUrls = NonNullable<CustomNativeAdTileFragment['customNativeAd']>['eventUrls'];

/** The addresses to which an ad's events are reported. Of several of one kind the last counts. */
export function getInternalEventUrls(eventUrls: EventUrls | undefined) {
  const urlsOf = (type: EventUrlType) =>
    eventUrls?.findLast(({ eventType }) => eventType === type)?.urls ?? undefined;
  return {
    itemClickUrl: urlsOf(EventUrlType.ItemClick)?.[0],
    impressionClickUrl: urlsOf(EventUrlType.Impression),
    viewableImpressionUrls: urlsOf(EventUrlType.ViewableImpression),
    clickReturnUrl: urlsOf(EventUrlType.ClickReturn)?.[0],
  };
}
