import { GetCouponsFeedDocument } from '@/graphql/generated/coupons';
import { TestBackend } from '../../testing/testBackend';

const backend = new TestBackend();

async function find(params: Record<string, string> = {}) {
  const searchParams = Object.entries(params).map(([key, value]) => ({ key, value }));
  const { data } = await backend.ask(GetCouponsFeedDocument, { input: { searchParams } });
  return (data?.modularFeed?.looseTiles ?? []).flatMap((tile) =>
    'coupon' in tile && tile.coupon ? tile.coupon : [],
  );
}

it('brings coupons of the town, each with something to offer', async () => {
  const all = await find();
  expect(all.length).toBeGreaterThan(10);
  expect(all.every(({ offers }) => offers?.[0]?.detail)).toBe(true);
  expect(all[0]).toMatchObject({
    locations: [{ city: 'Springfield' }, {}, { city: 'Chatham' }],
    offers: [{ expDate: expect.stringMatching(/^\d{4}-\d\d-\d\d$/) }],
  });
  expect(await find({ lat: '45.5', lon: '-122.7' })).toEqual([]);
});

it('narrows them by kind and distance, and sorts them by their end', async () => {
  const found = await find({ coupon_category: 'food,pets', sort: 'ending' });
  expect(found.map(({ businessName }) => businessName)).toEqual([
    'Cone Zone',
    'Soup of the Evening',
    'Paws & Suds',
    'Dough & Daughters',
  ]);
  expect((await find({ distance: '5' })).map(({ businessName }) => businessName)).not.toContain('Cone Zone');
});
