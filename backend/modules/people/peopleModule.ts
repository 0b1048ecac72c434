import { refusal } from '../../errors';
import type { BackendModule } from '../../module';
import { ownOnly } from '../../people/ownOnly';
import type { Person } from '../../people/person';
import { uploadedPicture } from '../../pictures/pictureAddress';
import { uploads } from '../../pictures/uploads';
import { findAddress, findPosition, findZipcode } from '../location/geocoder';
import { isBlockedBy } from '../relations/relations';
import { changeFirstName } from './firstName';
import { chooseLinkName, idOfLinkName, isLinkNameFree, linkNameOf } from './linkNames';
import { profileFields } from './profile';

const same = (person: Person) => person;

const unknownPlace = () =>
  refusal({
    code: 'UNKNOWN_PLACE',
    title: 'Place not found',
    message: 'We don’t know this place. Choose another one.',
  });

const refusedLinkName = () =>
  refusal({
    code: 'LINK_NAME_REFUSED',
    title: 'Link not available',
    message: 'You can’t have this link. Choose another one.',
  });

export const peopleModule: BackendModule = {
  name: 'people',
  resolvers: {
    Query: {
      me: (_, __, context) => context.requireUser(),
      publicProfile: (_, { userId, vanityUserId }, { world, caller }) => {
        const person = world.people.find(userId || (idOfLinkName(vanityUserId, world) ?? 0));
        // Accounts closed by the marketplace are shown, with a notice. People who left themselves are gone.
        const isShown = person && (person.state === 'active' || person.state === 'disabled');
        return isShown && !isBlockedBy(caller, person.id, world) ? person : null;
      },
      vanityUrl: (_, { userId }, { world, origin }) => {
        const name = linkNameOf(userId, world);
        return name ? { url: `${origin}/p/${name}` } : null;
      },
      vanityUrlCheck: (_, { url }, { world }) => ({ available: isLinkNameFree(url, world) }),
    },
    Mutation: {
      /** A position may come without a ZIP code, and a typed ZIP code without a position. */
      changeLocation: (_, { zipcode, latitude, longitude, city, state }, context) => {
        const caller = context.requireUser();
        const place =
          findZipcode(zipcode ?? '') ??
          (latitude && longitude ? findPosition({ latitude, longitude }) : undefined) ??
          (city && state ? findAddress(`${city}, ${state}`) : undefined);
        if (!place) throw unknownPlace();
        caller.zipcode = place.zipcode;
        caller.placeVerified = false;
        return true;
      },
      /** The photo becomes the caller's, whoever the request names. */
      setProfilePhoto: (_, { photoUuid }, context) => {
        const caller = context.requireUser();
        uploads(context.world).use(photoUuid, caller.id);
        caller.picture = uploadedPicture(photoUuid);
        return true;
      },
      updateName: (_, { name }, context) => {
        changeFirstName(context.requireUser(), name);
        return true;
      },
      /** Link names are for good, one for each person: others may have printed them. */
      registerVanityUrl: (_, { url }, context) => {
        const { id } = context.requireUser();
        const known = linkNameOf(id, context.world);
        if (known === url.toLowerCase()) return true;
        if (known || !isLinkNameFree(url, context.world)) throw refusedLinkName();
        chooseLinkName(url, id, context.world);
        return true;
      },
      verifyLocation: (_, __, context) => {
        context.requireUser().placeVerified = true;
        return { success: true };
      },
    },
    User: { profile: same, account: ownOnly(same), userCapabilities: ownOnly(same) },
    UserProfile: profileFields,
    UserAccount: {
      facebookId: ({ signIns }) => signIns?.find((name) => name.startsWith('Facebook/')) ?? null,
      isTermsAccepted: ({ termsAccepted }) => termsAccepted,
      isPremium: ({ premium }) => premium !== undefined,
    },
    UserCapabilities: {
      canAccessBusinessPortal: ({ account }) => account === 'shop',
      canAccessBusinessTools: ({ kind }) => kind !== 'private',
      canAccessPromotionResultOrItemPerformance: () => true,
      canSellAnotherListing: () => true,
      canSendPhotosInChat: () => true,
      canSendQuickReplies: ({ kind }) => kind !== 'private',
      hasAfterHoursAutoResponder: () => false,
    },
  },
};
