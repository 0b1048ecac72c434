import { FetchBlockedUsersDocument } from '@/graphql/generated/account';
import { BlockUserDocument, UnblockUserDocument } from '@/graphql/generated/blocking';
import { FOLLOW_USER, UNFOLLOW_USER, USERS_FOLLOWERS } from '@/graphql/generated/handwritten/follows';
import { PUBLIC_PROFILE_USER_RELATIONSHIP_QUERY } from '@/graphql/generated/handwritten/profiles';
import { TestBackend } from '../../testing/testBackend';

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
  expect((await follow()).errors).toMatchObject([{ extensions: { code: 403 } }]);

  await backend.ask(UnblockUserDocument, buyer, { as: 'seller' });
  expect((await follow()).errors).toBeUndefined();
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
