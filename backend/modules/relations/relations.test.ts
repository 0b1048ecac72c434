import { FetchBlockedUsersDocument } from '@/graphql/generated/account';
import { BlockUserDocument, UnblockUserDocument } from '@/graphql/generated/blocking';
import {
  GetChatDiscussionDocument,
  PostFirstMessageDocument,
  PostMessageDocument,
  SetMessageReactionDocument,
} from '@/graphql/generated/chat';
import { FOLLOW_USER, UNFOLLOW_USER, USERS_FOLLOWERS } from '@/graphql/generated/follows';
import { GetInboxAlertsDocument } from '@/graphql/generated/inbox-alerts';
import { MAKE_PICKUP_OFFER } from '@/graphql/generated/pickup';
import {
  PUBLIC_PROFILE_QUERY,
  PUBLIC_PROFILE_USER_LISTINGS_QUERY,
  PUBLIC_PROFILE_USER_RELATIONSHIP_QUERY,
} from '@/graphql/generated/profiles';
import { TestBackend } from '../../testing/testBackend';
import { listings } from '../listings/listings';

const backend = new TestBackend();
beforeEach(() => backend.reset());

const idOf = (account: string) => backend.world.people.named(account).id;

async function followersOf(
  account: string,
  nextPageCursor?: string | null,
): Promise<(string | null | undefined)[]> {
  const userId = String(idOf(account));
  const { data } = await backend.ask(USERS_FOLLOWERS, { userId, nextPageCursor }, { as: 'buyer' });
  const { relationships, nextPageCursor: next } = data?.userFollowersPaged ?? {};
  const names = (relationships ?? []).map(({ followingUser }) => followingUser?.name);
  return next ? [...names, ...(await followersOf(account, next))] : names;
}

const relationTo = async (account: string, as: string) =>
  (await backend.ask(PUBLIC_PROFILE_USER_RELATIONSHIP_QUERY, { userId: idOf(account) }, { as })).data
    ?.userRelationship;

it('lists every follower once, over all pages, and forgets who leaves', async () => {
  const followers = await followersOf('seller');
  expect(followers).toHaveLength(25);
  expect(new Set(followers).size).toBe(25);

  const variables = { userId: String(idOf('seller')) };
  await backend.ask(UNFOLLOW_USER, variables, { as: 'buyer' });
  await backend.ask(FOLLOW_USER, variables, { as: 'member' });
  await backend.ask(FOLLOW_USER, variables, { as: 'member' });
  const changed = await followersOf('seller');
  expect(changed).toHaveLength(25);
  expect(changed).toContain('Priya Nair');
  expect(changed).not.toContain('Maya Torres');
});

it('parts two people until the block is lifted', async () => {
  const seller = { userId: String(idOf('seller')) };
  const buyer = { userId: String(idOf('buyer')) };
  await backend.ask(BlockUserDocument, buyer, { as: 'seller' });
  expect(await relationTo('buyer', 'seller')).toMatchObject({ blocked: true });
  expect(await relationTo('seller', 'buyer')).toMatchObject({ following: false, blocked: false });
  const follow = () => backend.ask(FOLLOW_USER, seller, { as: 'buyer' });
  const error = { description: "You can't follow this person." };
  expect((await follow()).errors).toMatchObject([
    { extensions: { code: 403, exception: { originalError: { error } } } },
  ]);

  await backend.ask(UnblockUserDocument, buyer, { as: 'seller' });
  expect((await follow()).errors).toBeUndefined();
});

it('hides who has blocked somebody, and takes nothing from them', async () => {
  const seller = idOf('seller');
  const about = listings(backend.world)
    .all()
    .find(({ title }) => title === 'Cast iron skillet, 12 inch');
  const listingId = about?.listingId ?? '';
  const as = { as: 'member' };
  const chat = async (reader: string) => {
    const { data } = await backend.ask(GetInboxAlertsDocument, { input: { type: 'INBOX' } }, { as: reader });
    const person = reader === 'seller' ? 'Priya Nair' : 'Olivia Reed';
    return data?.inboxAlerts?.alerts?.find(({ title }) => title === person)?.objectId ?? '';
  };
  const discussionId = await chat('member');
  const { data } = await backend.ask(GetChatDiscussionDocument, { input: { discussionId } }, as);
  const theirs = data?.chatDiscussion?.discussion?.messages?.find(({ senderId }) => senderId === seller);
  const attempts = () =>
    Promise.all([
      backend.ask(PostMessageDocument, { discussionId, text: 'Hello?' }, as),
      backend.ask(PostFirstMessageDocument, { input: { listingId, text: 'Hello?' } }, as),
      backend.ask(PostFirstMessageDocument, { input: { otherUserIds: [String(seller)], text: 'Hi' } }, as),
      backend.ask(MAKE_PICKUP_OFFER, { itemId: String(about?.id), offerPrice: 20 }, as),
      backend.ask(SetMessageReactionDocument, { messageId: theirs?.id ?? '', reaction: '👍' }, as),
    ]);
  const profile = async () =>
    (await backend.ask(PUBLIC_PROFILE_QUERY, { userId: seller }, as)).data?.publicProfile;
  const items = async () =>
    (await backend.ask(PUBLIC_PROFILE_USER_LISTINGS_QUERY, { userId: String(seller) }, as)).data?.userListings
      ?.listings;
  expect(await items()).not.toEqual([]);

  await backend.ask(BlockUserDocument, { userId: String(idOf('member')) }, { as: 'seller' });
  expect((await attempts()).filter(({ errors }) => !errors)).toEqual([]);
  expect([await profile(), await items(), await chat('seller')]).toEqual([null, [], '']);

  await backend.ask(UnblockUserDocument, { userId: String(idOf('member')) }, { as: 'seller' });
  expect(await profile()).toMatchObject({ name: 'Olivia Reed' });
  await backend.ask(PostMessageDocument, { discussionId, text: 'Hello again' }, as);
  expect(await chat('seller')).toBe(discussionId);
});

it('shows blocked people to the one who has blocked them', async () => {
  const blockedBy = async (as: string) =>
    (await backend.ask(FetchBlockedUsersDocument, {}, { as })).data?.fetchBlockedUsers;
  expect(await blockedBy('blocker')).toMatchObject({
    blockedUsers: expect.arrayContaining([expect.objectContaining({ name: 'Maya Torres' })]),
    nextPageCursor: expect.any(String),
  });
  expect(await blockedBy('buyer')).toMatchObject({ blockedUsers: [], nextPageCursor: null });
});
