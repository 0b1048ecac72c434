import { GetModularFeedDocument } from '@/graphql/generated/feed';
import { MY_OFFERS_LISTING_DASHBOARD_DATA, USE_ITEM_PROMO } from '@/graphql/generated/listing-dashboard';
import { EVALUATE_PURCHASE_POST } from '@/graphql/generated/paid-posting';
import { PremiumSubscriptionDocument } from '@/graphql/generated/premium';
import { CompletePurchaseDocument, StartPurchaseDocument } from '@/graphql/generated/purchases';
import type { StartPurchaseInput } from '@/graphql/generated/schema';
import { TestBackend } from '../../testing/testBackend';
import { listings } from '../listings/listings';
import { takePostFee } from './postFees';
import { promotionOf } from './promotions';

const backend = new TestBackend();
beforeEach(() => backend.reset());

const find = (title: string) => {
  const listing = listings(backend.world)
    .all()
    .find((one) => one.title === title);
  if (!listing) throw new Error(`Nobody sells "${title}".`);
  return listing;
};

async function buy(input: StartPurchaseInput, as: string) {
  const { data } = await backend.ask(StartPurchaseDocument, { input }, { as });
  const { orderId = '', sku } = data?.startPurchase ?? {};
  const sale = await backend.send('POST', '/platform-store/sell', { device: 'phone', orderId, sku });
  const { proof } = await sale.json();
  await backend.ask(CompletePurchaseDocument, { orderId, proof }, { as });
}

const askFor = async (listingId: string, as: string) =>
  (await backend.ask(MY_OFFERS_LISTING_DASHBOARD_DATA, { listingId }, { as })).data?.listingDashboardData
    ?.listing;

async function firstTiles() {
  const { data } = await backend.ask(GetModularFeedDocument, { input: {} }, { as: 'member' });
  return data?.modularFeed?.looseTiles?.slice(0, 5).map((tile) => [tile.tileType, tile.tileId]) ?? [];
}

it('shows a listing first and marked for as long as its seller has paid', async () => {
  const { listingId } = find('Table lamp with linen shade');
  expect(await firstTiles()).not.toContainEqual(['AD_1P', listingId]);
  await buy({ promoType: 'seller_ad_1d', listingId }, 'buyer');
  expect(await firstTiles()).toContainEqual(['AD_1P', listingId]);
  backend.clock.advance({ minutes: 2 });
  await buy({ promoType: 'seller_ad_1d', listingId }, 'buyer');

  backend.clock.advance({ hours: 47 });
  const lamp = find('Table lamp with linen shade');
  expect(promotionOf(lamp, backend.world)).toMatchObject({ isPromoted: true });
  backend.clock.advance({ hours: 2 });
  expect(promotionOf(lamp, backend.world)).toMatchObject({ isPromoted: false, hasExpired: true });
});

it('moves a place between listings of its owner only', async () => {
  const mirror = find('Oval wall mirror in carved frame');
  const skillet = find('Cast iron skillet, 12 inch');
  const [place] = (await askFor(skillet.listingId, 'seller'))?.itemActions?.inventoryPromos ?? [];
  expect(place).toMatchObject({ currentItemId: String(mirror.id), currentItemTitle: mirror.title });
  const variables = { promotionId: place?.inventoryPromoId ?? '', updatedItemId: skillet.id };
  const lamp = find('Table lamp with linen shade');
  expect(
    (await backend.ask(USE_ITEM_PROMO, { ...variables, updatedItemId: lamp.id }, { as: 'buyer' })).errors,
  ).toBeDefined();

  await backend.ask(USE_ITEM_PROMO, variables, { as: 'seller' });
  expect((await askFor(skillet.listingId, 'seller'))?.purchasedItemPromos?.isVantaro).toBe(true);
  expect((await askFor(mirror.listingId, 'seller'))?.purchasedItemPromos?.isVantaro).toBe(false);
});

it('takes no post in a paid category without its fee, one for each fee, and a plan’s in each month', async () => {
  const categoryId = '4.4';
  const { id } = backend.world.people.named('buyer');
  const post = () => takePostFee(id, categoryId, backend.world);
  const askOptions = async () =>
    (await backend.ask(EVALUATE_PURCHASE_POST, { categoryId }, { as: 'buyer' })).data?.evaluatePurchasePost
      ?.purchaseOptions;
  expect(post).toThrow();
  expect(await askOptions()).toHaveLength(3);

  await buy({ sku: 'listing_post_single', categoryId }, 'buyer');
  expect(await askOptions()).toEqual([]);
  post();
  expect(post).toThrow();

  await buy({ sku: 'listing_posts_5_monthly', categoryId }, 'buyer');
  for (let posts = 0; posts < 5; posts += 1) post();
  expect(post).toThrow();
  expect((await askOptions())?.map(({ title }) => title?.primary)).toEqual(['Post', '20 posts']);
  backend.clock.advance({ days: 30 });
  post();
});

it.each([
  ['buyer', { enabled: true, alreadyPurchased: false, freeTrialAvailable: false }],
  ['seller2', { enabled: true, alreadyPurchased: false, freeTrialAvailable: true }],
  ['member', { enabled: true, alreadyPurchased: true, freeTrialAvailable: false }],
  ['shop', { enabled: false, alreadyPurchased: false }],
])('offers premium to %s as fits', async (as, offer) => {
  const { data } = await backend.ask(PremiumSubscriptionDocument, { input: {} }, { as });
  expect(data?.premiumSubscription).toMatchObject(offer);
});
