import { useIntl } from 'react-intl';
import type { SellerPerformanceSummaryQuery } from '@/graphql/generated/seller-performance';
import { lastUpdatedMessage } from './insightsBanner.messages';

type Summary = SellerPerformanceSummaryQuery['sellerPerformanceSummary'];

/** When the newest of the figures was worked out; empty as long as there is none. */
export function useLastUpdatedText(summary: Summary | undefined): string {
  const { formatMessage, formatDate, formatTime } = useIntl();
  const { listingViews, listingsPosted, engagements, listingsSold } = summary ?? {};
  const times = [listingViews, listingsPosted, engagements, listingsSold]
    .map((metric) => Number(metric?.lastUpdatedTimestamp))
    .filter((time) => time > 0);
  if (times.length === 0) return '';
  const latest = Math.max(...times);
  const time = formatTime(latest, {
    hour: 'numeric',
    minute: '2-digit',
    hour12: true,
    timeZoneName: 'short',
  });
  return formatMessage(lastUpdatedMessage, {
    date: formatDate(latest, { month: 'numeric', day: 'numeric' }),
    time: time.replace(/\sPM/, 'p').replace(/\sAM/, 'a'),
  });
}
