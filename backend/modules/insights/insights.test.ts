import { SellerInsightsDashboardDocument } from '@/graphql/generated/seller-insights';
import { SellerPerformanceSummaryDocument } from '@/graphql/generated/seller-performance';
import { ITEM_PERF_QUERY } from '@/graphql/generated/selling';
import { TestBackend } from '../../testing/testBackend';
import { listings } from '../listings/listings';
import { views } from '../listings/views';

const as = 'seller';
const backend = new TestBackend();
beforeEach(() => backend.reset());

const ask = async (reader = as) => {
  const { data } = await backend.ask(
    SellerInsightsDashboardDocument,
    { includeSellerInsights: true },
    { as: reader },
  );
  return data;
};
const summarise = async (reader = as) => {
  const { data } = await backend.ask(SellerPerformanceSummaryDocument, {}, { as: reader });
  return data?.sellerPerformanceSummary;
};
const own = () => listings(backend.world).of(backend.world.people.named(as).id);

it('names listings that could do better until their seller has seen to them', async () => {
  const insights = (await ask())?.sellerInsights;
  const counts = [insights?.addBrand, insights?.addImages, insights?.promote].map((one) => one?.totalCount);
  expect(counts).toEqual([2, 1, 3]);
  expect((await summarise())?.insights?.totalCount).toBe(6);

  const [first, second] = insights?.addBrand?.listings ?? [];
  const listing = listings(backend.world).find(first?.listingId ?? '');
  if (!listing) throw new Error('Nothing lacks a brand');
  listings(backend.world).change(listing, { facts: { brand: ['Kestrel'] } });
  const left = (await ask())?.sellerInsights?.addBrand;
  expect(left).toMatchObject({ totalCount: 1, listings: [{ listingId: second?.listingId }] });
});

it('announces nothing to somebody without insights, and praises nobody without listings', async () => {
  const timeOf = async (reader: string) => (await summarise(reader))?.insights?.lastProcessingTimestamp;
  expect([await timeOf('seller'), await timeOf('stranger')]).toEqual([expect.any(String), null]);
  expect((await ask('stranger'))?.sellerInsights).toEqual({ addBrand: null, addImages: null, promote: null });
});

it('advises no dealer to promote, who can’t', async () => {
  expect((await ask('dealer'))?.sellerInsights).toMatchObject({ addBrand: {}, promote: null });
});

it('counts what happens to listings today, on the day and in the sum', async () => {
  const before = await summarise();
  const [listing] = own();
  if (!listing) throw new Error('The seller has nothing');
  const viewsOf = async () => {
    const { data } = await backend.ask(ITEM_PERF_QUERY, { itemId: String(listing.id) }, { as });
    return data?.itemPerformance?.chartData?.[0]?.segments?.flat().at(-1)?.value ?? 0;
  };
  const today = await viewsOf();
  views(backend.world).add(listing, backend.world.people.named('buyer'));
  views(backend.world).add(listing, undefined);
  views(backend.world).add(listing, backend.world.people.named(as));
  expect(await viewsOf()).toBe(today + 2);
  expect((await summarise())?.listingViews?.total).toBe((before?.listingViews?.total ?? 0) + 2);
});

it('sums up what the days of all categories hold', async () => {
  const [dashboard, summary] = [(await ask())?.sellerPerformanceDashboard, await summarise()];
  const totals = [dashboard?.listingsPosted, dashboard?.listingViews, dashboard?.listingsSold].map((series) =>
    (series?.categories ?? [])
      .flatMap(({ metrics }) => metrics ?? [])
      .reduce((sum, { total }) => sum + (total ?? 0), 0),
  );
  expect(totals).toEqual([
    summary?.listingsPosted?.total,
    summary?.listingViews?.total,
    summary?.listingsSold?.total,
  ]);
  expect(Math.min(...totals)).toBeGreaterThan(0);
});

it('tells nobody else how a listing does', async () => {
  const itemId = String(own()[0]?.id);
  const { errors } = await backend.ask(ITEM_PERF_QUERY, { itemId }, { as: 'buyer' });
  expect(errors).toMatchObject([{ extensions: { code: 403 } }]);
});
