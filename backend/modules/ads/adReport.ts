import type { RequestContext } from '../../context';

/** What an advertiser hears of an ad: each is a page of `adFeedbackRoutes`. */
export type AdReport = 'impression' | 'viewable' | 'click' | 'return';

export const reportAddress = (report: AdReport, adId: string, { origin }: RequestContext) =>
  `${origin}/ads/feedback/${report}/${encodeURIComponent(adId)}`;

/** What every ad carries, however it looks. */
export const trackedAd = (ldAdId: string, adNetwork: string, context: RequestContext) => ({
  ldAdId,
  adNetwork,
  adRequestId: `request-${ldAdId}`,
  clickFeedbackUrl: reportAddress('click', ldAdId, context),
});
