import { GetModularFeedDocument } from '@/graphql/generated/feed';
import { GetItemDetailDataByListingIdDocument } from '@/graphql/generated/item-detail';
import {
  ArchiveListingDocument,
  BulkArchiveListingDocument,
  BulkUnarchiveListingDocument,
  DismissShippingPopdownDocument,
  FetchMyListingsDataDocument,
  MarkListingSoldDocument,
  UpdateListingAvailableDocument,
} from '@/graphql/generated/my-listings';
import { PUBLIC_PROFILE_USER_LISTINGS_QUERY } from '@/graphql/generated/profiles';
import { GET_SELLING_ITEM_DISCUSSIONS } from '@/graphql/generated/selling';
import { TestBackend } from '../../testing/testBackend';
import { listings } from '../listings/listings';
import { isPostedWithin } from './postDates';

const as = 'seller';
const backend = new TestBackend();
beforeEach(() => backend.reset());

async function ask(filters: Record<string, string> = {}, nextPageCursor?: string | null) {
  const params = Object.entries(filters).map(([key, value]) => ({ key, value }));
  const { data, errors } = await backend.ask(
    FetchMyListingsDataDocument,
    { filters: params, nextPageCursor },
    { as },
  );
  if (!data?.myListingsData) throw new Error(JSON.stringify(errors));
  return { ...data.myListingsData, listings: data.myListingsData.listings ?? [] };
}

async function askAll(filters?: Record<string, string>) {
  let page = await ask(filters);
  const all = page.listings;
  while (page.nextPageCursor) {
    page = await ask(filters, page.nextPageCursor);
    all.push(...page.listings);
  }
  return all;
}

const archive = (listingIds: string[]) => backend.ask(BulkArchiveListingDocument, { listingIds }, { as });

it('lists what the caller sells, sold things too, and apart from it what is archived', async () => {
  const forSale = await askAll({ status: 'for_sale' });
  const archived = await askAll({ status: 'archived' });
  expect([forSale.length, archived.length]).toEqual([48, 12]);
  expect(forSale.filter(({ state }) => state === 'SOLD')).toHaveLength(3);
  const dates = forSale.map(({ postDate }) => Date.parse(postDate ?? ''));
  expect(dates).toEqual([...dates].sort((a, b) => b - a));
  const now = backend.clock.now();
  expect((await askAll({ post_date: 'older' })).map(({ id }) => id)).toEqual(
    forSale.flatMap(({ id, postDate }) =>
      isPostedWithin('older', Date.parse(postDate ?? ''), now) ? [id] : [],
    ),
  );
  const clocks = await askAll({ query: ' MANTEL clock ' });
  expect(clocks.map(({ title }) => title)).toEqual(['Walnut mantel clock with chime']);
});

it('goes on behind a page whose last listing has been archived since', async () => {
  const first = await ask();
  await archive([first.listings.at(-1)?.listingId ?? '']);
  const second = await ask({}, first.nextPageCursor);
  expect(second.listings).toHaveLength(20);
  const ids = [...first.listings, ...second.listings].map(({ id }) => id);
  expect(new Set(ids).size).toBe(40);
});

it.each([
  ['2026-03-11T00:10', 'all today this_week this_month'],
  ['2026-03-10T23:50', 'all this_week this_month'],
  ['2026-03-01T00:00', 'all this_month'],
  ['2026-02-28T23:59', 'all prev_month prev_three_months'],
  ['2025-12-01T00:00', 'all prev_three_months'],
  ['2025-11-30T23:59', 'all older'],
])('counts a post of %s, seen on Wednesday 11 March, to: %s', (posted, expected) => {
  const spans = 'all today this_week this_month prev_month prev_three_months older'.split(' ');
  const now = Date.parse('2026-03-11T09:00');
  expect(spans.filter((span) => isPostedWithin(span, Date.parse(posted), now)).join(' ')).toBe(expected);
});

it('archives from everywhere at once, also what is sold, and brings it back as it was', async () => {
  const [first, ...others] = await askAll();
  const sold = others.find(({ state }) => state === 'SOLD');
  const ids = [first?.listingId ?? '', sold?.listingId ?? ''];
  const shown = async () => {
    const { data: feed } = await backend.ask(GetModularFeedDocument, { input: { searchParams: [] } });
    const { data: profile } = await backend.ask(PUBLIC_PROFILE_USER_LISTINGS_QUERY, {
      userId: String(backend.world.people.named(as).id),
      limit: 50,
    });
    const text = JSON.stringify([feed, profile]);
    return ids.map((id) => text.includes(`"${id}"`));
  };
  expect(await shown()).toEqual([true, true]);
  await archive(ids);
  expect(await shown()).toEqual([false, false]);
  const variables = { listingId: ids[0] ?? '', isLoggedIn: false };
  const { data } = await backend.ask(GetItemDetailDataByListingIdDocument, variables);
  expect(data?.listing).toMatchObject({ isUnlisted: true, lastEdited: null });

  await backend.ask(BulkUnarchiveListingDocument, { listingIds: ids }, { as });
  expect(await shown()).toEqual([true, true]);
  expect(listings(backend.world).find(ids[1] ?? '')?.state).toBe('SOLD');
});

it('archives all of several listings or none, and nothing of other people', async () => {
  const [own] = await askAll();
  const foreign = listings(backend.world)
    .all()
    .find(({ sellerId }) => sellerId !== backend.world.people.named(as).id);
  const { errors } = await archive([own?.listingId ?? '', foreign?.listingId ?? '']);
  expect(errors).toMatchObject([{ extensions: { code: 403 } }]);
  expect((await askAll())[0]?.listingId).toBe(own?.listingId);
});

it('marks sold what is for sale, once, and lets the seller rate the buyer', async () => {
  const [listing] = await askAll();
  const listingId = listing?.listingId ?? '';
  const mark = () => backend.ask(MarkListingSoldDocument, { listingId }, { as });
  await mark();
  const soldAt = listings(backend.world).find(listingId)?.sold;
  expect((await mark()).data).toEqual({ markListingSold: true });
  expect(listings(backend.world).find(listingId)?.sold).toBe(soldAt);
  expect((await askAll())[0]).toMatchObject({ state: 'SOLD', itemActions: { allowRating: true } });

  const [archived] = await askAll({ status: 'archived' });
  const { errors } = await backend.ask(
    MarkListingSoldDocument,
    { listingId: archived?.listingId ?? '' },
    { as },
  );
  expect(errors).toHaveLength(1);
});

it('brings back what is still there, but nothing that is sold', async () => {
  const confirm = async (listingId = '') =>
    (await backend.ask(UpdateListingAvailableDocument, { input: { listingId } }, { as })).errors ?? [];
  const [archived] = await askAll({ status: 'archived' });
  expect(await confirm(archived?.listingId)).toEqual([]);
  const forSale = await askAll();
  expect(forSale.find(({ id }) => id === archived?.id)).toMatchObject({ state: 'LISTED' });
  expect(await confirm(forSale.find(({ state }) => state === 'SOLD')?.listingId)).toHaveLength(1);
});

it('advises a seller to ship until they do, or dismiss the advice', async () => {
  const noticed = async () => (await askAll()).flatMap(({ popdown }) => popdown?.listingId ?? []);
  const [first = '', second = '', ...others] = await noticed();
  await backend.ask(DismissShippingPopdownDocument, { listingId: first }, { as });
  expect(await noticed()).toEqual([second, ...others]);
  const shipped = listings(backend.world).find(second);
  if (shipped) listings(backend.world).change(shipped, { shippingPrice: 5 });
  expect(await noticed()).toEqual(others);
  expect((await backend.ask(ArchiveListingDocument, { listingId: first })).errors).toMatchObject([
    { extensions: { code: 'UNAUTHENTICATED' } },
  ]);
});

it('tells sellers, and nobody else, who has written about a listing', async () => {
  const talkedAbout = (await askAll()).find(({ discussionCount }) => (discussionCount ?? 0) > 1);
  const data = { listingId: talkedAbout?.listingId };
  const { data: answer } = await backend.ask(GET_SELLING_ITEM_DISCUSSIONS, { data }, { as });
  const found = answer?.sellerDiscussionsPaged?.discussions ?? [];
  expect(found).toHaveLength(talkedAbout?.discussionCount ?? 0);
  const times = found.map(({ lastPostDate }) => Number(lastPostDate));
  expect(times).toEqual([...times].sort((a, b) => b - a));
  expect((await backend.ask(GET_SELLING_ITEM_DISCUSSIONS, { data }, { as: 'buyer' })).errors).toMatchObject([
    { extensions: { code: 403 } },
  ]);
});
