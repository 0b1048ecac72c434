import type { RequestContext } from '../../context';
import { notFound } from '../../errors';
import type { BackendModule } from '../../module';
import type { Person } from '../../people/person';
import { uploadedPicture } from '../../pictures/pictureAddress';
import { uploads } from '../../pictures/uploads';
import { profileFields } from './profile';

interface ProfileArgs {
  userId?: number | null;
  vanityUserId?: string | null;
}

const same = (person: Person) => person;

export const peopleModule: BackendModule = {
  name: 'people',
  resolvers: {
    Query: {
      me: (_: unknown, __: unknown, context: RequestContext) => context.requireUser(),
      publicProfile: (_: unknown, { userId, vanityUserId }: ProfileArgs, { world }: RequestContext) => {
        const person = world.people.find(userId ?? vanityUserId ?? '');
        if (!person || person.state === 'deleted') throw notFound("This profile doesn't exist any more.");
        return person;
      },
    },
    Mutation: {
      /** The photo becomes the caller's, whoever the request names. */
      setProfilePhoto: (_: unknown, { photoUuid }: { photoUuid: string }, context: RequestContext) => {
        const caller = context.requireUser();
        uploads(context.world).own(photoUuid, caller.id);
        caller.picture = uploadedPicture(photoUuid);
        return true;
      },
      verifyLocation: (_: unknown, __: unknown, context: RequestContext) => {
        context.requireUser().placeVerified = true;
        return { success: true };
      },
    },
    User: { profile: same, account: same, userCapabilities: same },
    UserProfile: profileFields,
    UserAccount: {
      isTermsAccepted: ({ termsAccepted }: Person) => termsAccepted,
      isPremium: ({ premium }: Person) => premium !== undefined,
      isPremiumFreeTrialAvailable: ({ premium }: Person) => premium === undefined,
    },
    UserCapabilities: {
      canAccessBusinessPortal: ({ account }: Person) => account === 'shop',
      canAccessBusinessTools: ({ kind }: Person) => kind !== 'private',
      canAccessPromotionResultOrItemPerformance: () => true,
      canSellAnotherListing: () => true,
      canSendPhotosInChat: () => true,
      canSendQuickReplies: ({ kind }: Person) => kind !== 'private',
      hasAfterHoursAutoResponder: () => false,
    },
  },
};
