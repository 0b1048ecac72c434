import type { Resolvers } from '../../graphql/resolvers';
import { findZipcode, placeName } from '../location/geocoder';
import { listings } from './listings';

const DAY = 86_400_000;

const STREETS: Readonly<Record<string, string>> = {
  merchant: '215 E Adams St',
  shop: '3101 Old Chatham Rd',
  dealer: '1850 N Dirksen Pkwy',
  dealer2: '902 N Grand Ave E',
};

const WEEKDAYS = ['Tuesday', 'Wednesday', 'Thursday', 'Friday'];

/** What buyers see of a seller beside an item. */
export const sellerFields: Resolvers['UserProfile'] = {
  itemsSold: ({ id }, _, { world }) =>
    listings(world)
      .of(id)
      .filter(({ state }) => state === 'SOLD').length,
  lastActive: ({ id }, _, { world }) => {
    const latest = Math.max(
      0,
      ...listings(world)
        .of(id)
        .map(({ edited }) => edited),
    );
    const days = (world.clock.now() - latest) / DAY;
    if (days < 1) return 'Active today';
    return days < 7 ? 'Active this week' : null;
  },
  profileFeatures: ({ kind }) => ({
    canClickToCall: false,
    canViewItemsFromThisSeller: true,
    canViewProfileBio: true,
    canViewBusinessInfoInProfilePage: kind !== 'private',
    canViewStoreInventory: kind === 'business',
  }),
  businessInfo: ({ account, zipcode }) => {
    const street = STREETS[account];
    const place = findZipcode(zipcode);
    if (!street || !place) return null;
    const { latitude, longitude } = place;
    return {
      publicLocation: { formattedAddress: `${street}, ${placeName(place)} ${zipcode}`, latitude, longitude },
      openingHours: [
        ...WEEKDAYS.map((day) => ({ day, hours: ['9:00 AM - 6:00 PM'] })),
        { day: 'Saturday', hours: ['9:00 AM - 4:00 PM'] },
      ],
    };
  },
  /** A dealer's come from outside the marketplace. */
  reviews: ({ kind, rating }) => (kind === 'dealer' ? [{ average: rating.average }] : []),
};
