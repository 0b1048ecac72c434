import type { RequestContext } from '../../context';
import { pageOf } from '../../graphql/pageOf';
import type { Answered } from '../../graphql/resolvers';
import type { BackendModule } from '../../module';
import type { Person } from '../../people/person';
import { pictureAddress } from '../../pictures/pictureAddress';
import { shownOf } from '../listings/shownOf';
import { findZipcode, placeName } from '../location/geocoder';
import { BUSINESSES, OPENING_HOURS } from '../people/businesses';
import { idOfLinkName, linkNameOf } from '../people/linkNames';
import { isBlockedBy, isHiddenFrom } from '../relations/relations';

const LARGE = 640;
const MEDIUM = 160;

/** Businesses as stores: who sells by parcel, and who advertises in town. */
export const merchantsModule: BackendModule = {
  name: 'merchants',
  resolvers: {
    Query: {
      publicMerchantProfile: (_, { uuid, vanityMerchantId }, context) => {
        const { world, caller } = context;
        const store = findStore(uuid ?? idOfLinkName(vanityMerchantId, world), context);
        return store && !isBlockedBy(caller, store.id, world) ? describe(store, context) : null;
      },
      merchantItems: (_, { uuid, pageSize, continuationToken }, context) => {
        const store = findStore(uuid, context);
        const isShown = store && !isHiddenFrom(context.caller, store.id, context.world);
        const items = isShown ? shownOf(store.id, '', context.world) : [];
        const size = Math.min(Math.max(pageSize ?? 20, 1), 50);
        const { page, nextPageCursor } = pageOf(items, continuationToken, ({ id }) => id, size);
        return { items: page, continuationToken: nextPageCursor };
      },
      merchantVanityUrls: (_, { uuid }, context) => {
        const store = findStore(uuid, context);
        const vanityName = store && linkNameOf(store.id, context.world);
        return vanityName
          ? [{ vanityName, merchantUuid: uuid, branchUrl: `${context.origin}/s/${uuid}` }]
          : [];
      },
    },
  },
};

function findStore(uuid: string | number | null | undefined, { world }: RequestContext) {
  const person = world.people.find(uuid ?? 0);
  return person?.kind === 'business' && person.state !== 'deleted' ? person : undefined;
}

function describe(store: Person, { origin }: RequestContext): Answered<'MerchantProfile'> {
  const { id, account, name, email, phoneNumber, picture, rating, state, zipcode } = store;
  const business = BUSINESSES[account];
  const place = findZipcode(zipcode);
  const town = place && placeName(place);
  const avatarOf = (name: string, size: number) => ({
    url: pictureAddress(origin, name, { width: size, height: size }),
    width: size,
    height: size,
  });
  return {
    id: String(id),
    storeName: name,
    description: business?.bio,
    emailAddress: email,
    phoneNumber,
    legacyUserOwner: id,
    publicLocationName: town,
    ratingSummary: rating,
    avatar: picture ? { large: avatarOf(picture, LARGE), medium: avatarOf(picture, MEDIUM) } : null,
    notActive: state !== 'active',
    websites: business ? [{ url: business.website }] : [],
    features: [account === 'merchant' ? 'E_COMMERCE_SELLER' : 'LOCAL_DISPLAY_ADS'],
    businessInfo: business && {
      publicLocation: {
        name,
        formattedAddress: `${business.street}, ${town} ${zipcode}`,
        formattedLocationName: town,
      },
      openingHours: OPENING_HOURS,
    },
  };
}
