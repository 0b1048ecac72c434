import type { Resolvers } from '../../graphql/resolvers';
import type { Person } from '../../people/person';
import { pictureAddress } from '../../pictures/pictureAddress';
import { pictureName } from '../../pictures/pictureName';
import { findZipcode, placeName } from '../location/geocoder';
import { BUSINESSES, OPENING_HOURS } from '../people/businesses';
import { listings } from './listings';

const DAY = 86_400_000;

/** Ratings from which on people are known in town. */
const BUSY = 40;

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
    canViewItemsFromThisSeller: kind !== 'private',
    canViewProfileBio: kind !== 'private',
    canViewBusinessInfoInProfilePage: kind !== 'private',
    canViewStoreInventory: kind !== 'private',
  }),
  businessInfo: (person) => {
    const publicLocation = shopOf(person);
    return publicLocation && { publicLocation, openingHours: OPENING_HOURS };
  },
  publicLocation: (person) => shopOf(person),
  openingHours: ({ account }) => (BUSINESSES[account] ? OPENING_HOURS : null),
  bio: ({ account }) => BUSINESSES[account]?.bio,
  websiteLink: ({ account }) => BUSINESSES[account]?.website,
  c2cPhoneNumber: ({ kind, phoneNumber }) =>
    kind === 'private' || !phoneNumber ? null : { countryCode: 1, nationalNumber: phoneNumber },
  responseTime: ({ rating }) => (rating.count >= BUSY ? 'Usually answers within an hour' : null),
  badges: ({ rating, compliments, placeVerified }, _, { origin }) =>
    [
      { label: 'Top rated', face: '⭐', isEarned: rating.count >= BUSY && rating.average >= 4.8 },
      { label: 'Always punctual', face: '⏰', isEarned: (compliments['On time'] ?? 0) >= BUSY },
      { label: 'Good neighbor', face: '🏡', isEarned: placeVerified },
    ]
      .filter(({ isEarned }) => isEarned)
      .map(({ label, face }) => ({
        label,
        icon: pictureAddress(origin, pictureName(face, 'cream', 'front'), { width: 96, height: 96 }),
      })),
  /** Reviews of dealers come from outside the marketplace. */
  reviews: ({ kind, account, rating }) =>
    kind === 'dealer'
      ? [
          {
            title: 'Google reviews',
            average: rating.average,
            googleReviewsReadMoreUrl: `${BUSINESSES[account]?.website}/reviews`,
            userReviews: BUSINESSES[account]?.reviews?.map((text) => ({ text })),
          },
        ]
      : [],
};

function shopOf({ account, name, zipcode }: Person) {
  const business = BUSINESSES[account];
  const place = findZipcode(zipcode);
  if (!business || !place) return null;
  const { latitude, longitude } = place;
  return {
    name,
    formattedAddress: `${business.street}, ${placeName(place)} ${zipcode}`,
    formattedLocationName: placeName(place),
    latitude,
    longitude,
  };
}
