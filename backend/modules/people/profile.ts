import type { Resolvers } from '../../graphql/resolvers';
import { ownOnly } from '../../people/ownOnly';
import type { Person } from '../../people/person';
import { pictureAddress } from '../../pictures/pictureAddress';
import { findZipcode, placeName } from '../location/geocoder';
import { countDailyStreak } from './dailyStreaks';
import { firstNameOf } from './firstName';

const SELLER_TYPES = {
  private: 'Consumer',
  business: 'ProSeller',
  dealer: 'AutoDealer',
  buyHerePayHereDealer: 'BhphDealer',
} as const satisfies Record<Person['kind'], string>;

const BADGES: Readonly<Record<Person['kind'], string | null>> = {
  private: null,
  business: 'BUSINESS',
  dealer: 'MOTORS',
  buyHerePayHereDealer: 'MOTORS',
};

const isDealer = ({ kind }: Person) => kind === 'dealer' || kind === 'buyHerePayHereDealer';

/** How people see each other. What only the person may see is null for everybody else. */
export const profileFields: Resolvers['UserProfile'] = {
  userId: ({ id }) => id,
  firstName: firstNameOf,
  avatars: ({ picture }, _, { origin }) => ({
    normalImage: picture && pictureAddress(origin, picture, { width: 160, height: 160 }),
    squareImage: picture && pictureAddress(origin, picture, { width: 160, height: 160 }),
    xlImage: picture && pictureAddress(origin, picture, { width: 640, height: 640 }),
    useDefaultAvatar: !picture,
  }),
  avatarBadges: ({ kind, premium }) => ({
    primaryBadge: BADGES[kind],
    secondaryBadge: premium ? 'PREMIUM' : null,
  }),
  dateJoined: ({ joined }) => new Date(joined).toISOString(),
  notActive: ({ state }) => state !== 'active',
  sellerType: ({ kind }) => SELLER_TYPES[kind],
  isAutosDealer: isDealer,
  isSubPrimeDealer: ({ kind }) => kind === 'buyHerePayHereDealer',
  isBusinessAccount: ({ kind }) => kind === 'business',
  businessAccountId: ({ id, kind }) => (kind === 'business' ? `business-${id}` : null),
  isPremium: ({ premium }) => premium !== undefined,
  isEmailVerified: ({ emailConfirmed }) => emailConfirmed,
  isPhoneNumberVerified: ({ phoneVerified }) => phoneVerified,
  phoneNumber: ownOnly(({ phoneNumber }) => phoneNumber),
  clickToCallEnabled: ({ kind }) => kind === 'dealer',
  dailyStreak: ownOnly(({ id }, { world }) => countDailyStreak(id, world)),
  publicLocationName: (person) => placeOf(person)?.publicName,
  location: (person, _, { caller }) => {
    const place = placeOf(person);
    return caller?.id === person.id ? place : { publicName: place?.publicName, verified: place?.verified };
  },
  ratingAttributes: ({ compliments }) =>
    Object.entries(compliments).map(([value, count]) => ({ value, count })),
  ratingSummary: ({ rating }) => rating,
  chatFeatures: () => ({ canUseP2P: true }),
};

function placeOf({ zipcode, placeVerified }: Person) {
  const place = findZipcode(zipcode);
  if (!place) return undefined;
  const name = placeName(place) || place.zipcode;
  const { latitude, longitude } = place;
  return { name, publicName: name, latitude, longitude, verified: placeVerified };
}
