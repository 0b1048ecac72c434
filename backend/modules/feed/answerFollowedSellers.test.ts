import { GetFollowedSellerListingsDocument } from '@/graphql/generated/followed-sellers';
import { UNFOLLOW_USER } from '@/graphql/generated/follows';
import { TestBackend } from '../../testing/testBackend';
import { listings } from '../listings/listings';

const backend = new TestBackend();
beforeEach(() => backend.reset());

const idOf = (account: string) => backend.world.people.named(account).id;

async function titles(pageCursor?: string | null): Promise<(string | null)[]> {
  const { data } = await backend.ask(
    GetFollowedSellerListingsDocument,
    { includeBanner: true, pageCursor },
    { as: 'buyer' },
  );
  const { feedItems, nextPageCursor } = data?.followedSellerListings ?? {};
  const found = (feedItems ?? []).flatMap((tile) =>
    'listing' in tile && tile.listing ? tile.listing.title : [],
  );
  return nextPageCursor ? [...found, ...(await titles(nextPageCursor))] : found;
}

const soldBy = (...accounts: string[]) =>
  accounts
    .flatMap((account) => listings(backend.world).of(idOf(account)))
    .filter(({ state }) => state === 'LISTED')
    .sort((a, b) => b.posted - a.posted || b.id - a.id)
    .map(({ title }) => title);

it('holds what followed sellers have for sale, once and the latest first', async () => {
  expect(soldBy('seller').length).toBeGreaterThan(20);
  expect(await titles()).toEqual(soldBy('seller', 'shop'));
  await backend.ask(UNFOLLOW_USER, { userId: String(idOf('seller')) }, { as: 'buyer' });
  expect(await titles()).toEqual(soldBy('shop'));
});
