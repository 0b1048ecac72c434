import type { RequestContext } from '../../context';
import type { Person } from '../../people/person';
import { pictureAddress } from '../../pictures/pictureAddress';
import { findZipcode, placeName } from '../location/geocoder';

const SELLER_TYPES = {
  private: 'Consumer',
  business: 'ProSeller',
  dealer: 'AutoDealer',
  buyHerePayHereDealer: 'BhphDealer',
} as const satisfies Record<Person['kind'], string>;

const isDealer = ({ kind }: Person) => kind === 'dealer' || kind === 'buyHerePayHereDealer';

/** How people see each other. What only the person may see is null for everybody else. */
export const profileFields = {
  userId: ({ id }: Person) => id,
  firstName: ({ name, kind }: Person) => (kind === 'private' ? name.split(' ')[0] : name),
  avatars: ({ picture }: Person, _: unknown, { origin }: RequestContext) => ({
    squareImage: picture && pictureAddress(origin, picture, { width: 160, height: 160 }),
    xlImage: picture && pictureAddress(origin, picture, { width: 640, height: 640 }),
    useDefaultAvatar: !picture,
  }),
  dateJoined: ({ joined }: Person) => new Date(joined).toISOString(),
  notActive: ({ state }: Person) => state !== 'active',
  sellerType: ({ kind }: Person) => SELLER_TYPES[kind],
  isAutosDealer: isDealer,
  isSubPrimeDealer: ({ kind }: Person) => kind === 'buyHerePayHereDealer',
  isBusinessAccount: ({ kind }: Person) => kind === 'business',
  businessAccountId: ({ id, kind }: Person) => (kind === 'business' ? `business-${id}` : null),
  isPremium: ({ premium }: Person) => premium !== undefined,
  isEmailVerified: ({ emailConfirmed }: Person) => emailConfirmed,
  isPhoneNumberVerified: ({ phoneVerified }: Person) => phoneVerified,
  phoneNumber: (person: Person, _: unknown, { caller }: RequestContext) =>
    caller?.id === person.id ? person.phoneNumber : null,
  clickToCallEnabled: ({ kind }: Person) => kind === 'dealer',
  publicLocationName: (person: Person) => placeOf(person)?.publicName,
  location: (person: Person, _: unknown, { caller }: RequestContext) => {
    const place = placeOf(person);
    return caller?.id === person.id ? place : { publicName: place?.publicName, verified: place?.verified };
  },
  publicLocation: (person: Person) => {
    const place = placeOf(person);
    return place && { ...place, formattedLocationName: place.publicName };
  },
  ratingSummary: ({ rating }: Person) => rating,
  chatFeatures: () => ({ canUseP2P: true }),
};

function placeOf({ zipcode, placeVerified }: Person) {
  const place = findZipcode(zipcode);
  if (!place) return undefined;
  const name = placeName(place);
  const { latitude, longitude } = place;
  return { name, publicName: name, latitude, longitude, verified: placeVerified };
}
