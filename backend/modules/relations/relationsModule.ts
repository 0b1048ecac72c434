import type { RequestContext } from '../../context';
import { forbidden, notFound } from '../../errors';
import { pageOf } from '../../graphql/pageOf';
import type { Answered } from '../../graphql/resolvers';
import type { BackendModule } from '../../module';
import type { Person } from '../../people/person';
import { pictureAddress } from '../../pictures/pictureAddress';
import { memberOf, otherMember } from '../chat/discussion';
import { discussions } from '../chat/discussions';
import { findZipcode, placeName } from '../location/geocoder';
import { blocks, follows, isHiddenFrom } from './relations';

/** Following and blocking. */
export const relationsModule: BackendModule = {
  name: 'relations',
  resolvers: {
    Query: {
      userRelationship: (_, { userId }, { world, caller }) =>
        userId
          ? {
              following: caller !== undefined && follows(world).has(caller.id, userId),
              blocked: caller !== undefined && blocks(world).has(caller.id, userId),
            }
          : null,
      userFollowersPaged: (_, { userId, nextPageCursor }, context) => {
        const people = findOpen(follows(context.world).whoChose(Number(userId)), context);
        const { page, ...rest } = pageOf(people, nextPageCursor, ({ id }) => id);
        const relationships = page.map((person) => ({ followingUser: describe(person, context) }));
        return { ...rest, userId: Number(userId), relationships };
      },
      userFollowingsPaged: (_, { userId, nextPageCursor }, context) => {
        const people = findOpen(follows(context.world).chosenBy(Number(userId)), context);
        const { page, ...rest } = pageOf(people, nextPageCursor, ({ id }) => id);
        const relationships = page.map((person) => ({ followsUser: describe(person, context) }));
        return { ...rest, userId: Number(userId), relationships };
      },
      /** Suggested people, without those who have closed their account or blocked the caller. */
      suggestedContacts: (_, { input }, context) => {
        const { id } = context.requireUser();
        const ids = {
          RECENT: () => [...discussions(context.world).of(id)].map((one) => otherMember(one, id).userId),
          FOLLOWER: () => follows(context.world).whoChose(id),
          FOLLOWING: () => follows(context.world).chosenBy(id),
        }[input.contactType]();
        const people = findPeople([...new Set(ids)], context).filter(
          (person) => person.account !== 'system' && !isHiddenFrom(context.caller, person.id, context.world),
        );
        const { page, nextPageCursor } = pageOf(people, input.pageCursor, (person) => person.id);
        return {
          suggestedContacts: page.map((userProfile) => ({ userProfile })),
          pageCursor: nextPageCursor,
        };
      },
      fetchBlockedUsers: (_, { input }, context) => {
        const people = findPeople(blocks(context.world).chosenBy(context.requireUser().id), context);
        const { page, ...rest } = pageOf(people, input?.nextPageCursor, ({ id }) => id);
        return { ...rest, blockedUsers: page };
      },
    },
    Mutation: {
      followUser: (_, { userId }, context) => {
        const { caller, other } = findOther(userId, context);
        if (blocks(context.world).has(other.id, caller.id)) throw forbidden("You can't follow this person.");
        follows(context.world).add(caller.id, other.id);
        return true;
      },
      unfollowUser: (_, { userId }, context) => {
        follows(context.world).delete(context.requireUser().id, Number(userId));
        return true;
      },
      /** Blocks somebody: neither hears of the other any more, and their chats leave the caller's inbox. */
      blockUser: (_, { userId }, context) => {
        const { caller, other } = findOther(userId, context);
        blocks(context.world).add(caller.id, other.id);
        follows(context.world).delete(caller.id, other.id);
        follows(context.world).delete(other.id, caller.id);
        for (const discussion of discussions(context.world).of(caller.id)) {
          const member = memberOf(discussion, caller.id);
          if (member && otherMember(discussion, caller.id).userId === other.id) {
            Object.assign(member, { isArchived: true, isPinned: false });
          }
        }
        return true;
      },
      unblockUser: (_, { userId }, context) => {
        blocks(context.world).delete(context.requireUser().id, Number(userId));
        return true;
      },
    },
    UserProfile: {
      followers: ({ id }, _, context) => findOpen(follows(context.world).whoChose(id), context).length,
      following: ({ id }, _, context) => findOpen(follows(context.world).chosenBy(id), context).length,
      isFollowedByMe: ({ id }, _, { world, caller }) =>
        caller !== undefined && follows(world).has(caller.id, id),
    },
  },
};

/** People by their ids, the latest choice first. */
const findPeople = (ids: readonly number[], { world }: RequestContext) =>
  [...ids].reverse().flatMap((id) => world.people.find(id) ?? []);

/** People without a closed account, as those who have one follow nobody for now. */
const findOpen = (ids: readonly number[], context: RequestContext) =>
  findPeople(ids, context).filter(({ state }) => state === 'active');

function findOther(userId: string, { world, requireUser }: RequestContext) {
  const caller = requireUser();
  const other = world.people.find(userId);
  if (!other) throw notFound('This person has no account any more.');
  if (other.id === caller.id) throw forbidden('This is you.');
  return { caller, other };
}

function describe(person: Person, { world, caller, origin }: RequestContext): Answered<'FollowingUser'> {
  const place = findZipcode(person.zipcode);
  return {
    userId: person.id,
    name: person.name,
    publicLocationName: place && placeName(place),
    squareAvatarURL: person.picture && pictureAddress(origin, person.picture, { width: 160, height: 160 }),
    isFollowedByMe: caller !== undefined && follows(world).has(caller.id, person.id),
  };
}
