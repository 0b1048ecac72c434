import type { RequestContext } from '../../context';
import { findOwnListing } from '../listings/findOwnListing';
import type { Listing } from '../listings/listing';
import { describeImage } from '../listings/listingPhotos';
import { formatPrice } from '../listings/price';
import { describePromotion } from '../promotions/offers';
import { countByDay, type Happening, happenings, nameDay, noonsBetween } from './happenings';

const DAY = 86_400_000;
const DAYS = 30;

const lines: readonly { legendName: string; color: string; happening: Happening }[] = [
  { legendName: 'Views', color: '#008562', happening: 'listingViews' },
  { legendName: 'Conversations', color: '#4A3DE0', happening: 'engagements' },
];

const itemStates: Partial<Record<Listing['state'], number>> = { LISTED: 3, SOLD: 4 };
const OTHER_STATE = 1;

const count = (number: number, thing: string) => `${number} ${thing}${number === 1 ? '' : 's'}`;

/** How one of the caller's listings has done on each of its last days. */
export function describePerformance(itemId: string, context: RequestContext) {
  const { world, origin } = context;
  const listing = findOwnListing(itemId, context);
  const now = world.clock.now();
  const from = Math.max(listing.posted, now - (DAYS - 1) * DAY);
  const noons = noonsBetween(from, Math.min(listing.sold ?? now, now));
  const chartData = lines.map(({ happening, ...look }) => {
    const counts = countByDay(happenings[happening](listing, world));
    const points = noons.map((noon) => ({
      timestamp: noon.toISOString(),
      value: counts.get(nameDay(noon.getTime())) ?? 0,
    }));
    const totalCountInRange = points.reduce((sum, { value }) => sum + value, 0);
    return { ...look, totalCountInRange, segments: [points] };
  });
  const [seen = 0, written = 0] = chartData.map(({ totalCountInRange }) => totalCountInRange);
  return {
    chartData,
    performanceMetaData: {
      itemId: String(listing.id),
      itemState: itemStates[listing.state] ?? OTHER_STATE,
      title: listing.title,
      subtitle: formatPrice(listing.price),
      chartSummary: `${count(seen, 'view')} and ${count(written, 'conversation')} in the last ${count(noons.length, 'day')}.`,
      image: describeImage(origin, listing.pictures[0] ?? '', 'list'),
    },
    purchasedPromos: describePromotion(listing, context),
  };
}
