import type { AdLoadPayload } from './adTracking';

/** Bidding errors: one record for each bidder that failed, as the analytics take it. */
export const getPrebiddingErrorsFromLoadResult = ({
  trackableAd,
  prebiddingErrors,
}: Pick<AdLoadPayload, 'trackableAd' | 'prebiddingErrors'>) =>
  Object.entries(prebiddingErrors ?? {}).map(([bidder, message]) => ({
    ad_id: trackableAd.ldAdId,
    ad_unit: trackableAd.clientId,
    error_message: message,
    error_type: 'prebidder',
    request_origin: bidder,
  }));
