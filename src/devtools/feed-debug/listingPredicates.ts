import { DAY_MS } from '@/config/format/durations';
import { readInstant } from '@/config/format/readDate';
import { type Bucket, NOT_APPLICABLE } from '@/domain/feed/debug/distributions';
import { getDistanceFromLatLonInMiles } from '@/domain/location/distance';
import { getUserSearchLocation } from '@/domain/location/getUserSearchLocation';
import type { LoadedListingEntry } from '@/state/slices/feedDebug';

interface Band {
  below: number;
  title: string;
}

const ages: readonly Band[] = [
  { below: DAY_MS, title: '0 - 24 hours' },
  { below: 3 * DAY_MS, title: '1 - 3 days' },
  { below: 7 * DAY_MS, title: '3 - 7 days' },
  { below: Number.POSITIVE_INFINITY, title: '> 7 days' },
];

const distances: readonly Band[] = [
  { below: 5, title: '0 - 5 miles' },
  { below: 10, title: '5 - 10 miles' },
  { below: 20, title: '10 - 20 miles' },
  { below: 30, title: '20 - 30 miles' },
  { below: Number.POSITIVE_INFINITY, title: '> 30 miles' },
];

function findBand(bands: readonly Band[], value: number) {
  const rank = bands.findIndex(({ below }) => value < below);
  return { title: bands[rank]?.title ?? NOT_APPLICABLE, rank };
}

export const categoryPredicate = ({ listing, isPromoted }: LoadedListingEntry): Bucket => ({
  title: listing.listingCategory?.categoryV2?.name || NOT_APPLICABLE,
  suffix: isPromoted ? 'Promoted' : undefined,
});

export const userPredicate = ({ listing }: LoadedListingEntry): Bucket => ({
  title: String(listing.ownerId || NOT_APPLICABLE),
  suffix: listing.owner?.profile?.name || NOT_APPLICABLE,
});

export function datePostedPredicate({ listing, isPromoted }: LoadedListingEntry): Bucket {
  const posted = readInstant(listing.postDate);
  return {
    ...(posted ? findBand(ages, Date.now() - posted.getTime()) : { title: NOT_APPLICABLE }),
    suffix: isPromoted ? 'Promoted' : undefined,
  };
}

export function distancePredicate({ listing, shippingLabeled }: LoadedListingEntry): Bucket {
  const { lat, lon } = getUserSearchLocation() ?? {};
  if (lat === undefined || lon === undefined) return 'Please set your location';
  const { latitude, longitude } = listing.locationDetails ?? {};
  const suffix = shippingLabeled ? 'Shipping' : undefined;
  if (!latitude || !longitude) return { title: 'No lat/lon', suffix };
  const miles = getDistanceFromLatLonInMiles(lat, lon, Number(latitude), Number(longitude));
  return { ...findBand(distances, miles), suffix };
}
