import { BlockUserDocument } from '@/graphql/generated/blocking';
import { MERCHANT_ITEMS_QUERY, MERCHANT_PROFILE_QUERY } from '@/graphql/generated/merchants';
import { TestBackend } from '../../testing/testBackend';

const backend = new TestBackend();
beforeEach(() => backend.reset());

const idOf = (account: string) => String(backend.world.people.named(account).id);
const ask = async (account: string, as?: string) =>
  (await backend.ask(MERCHANT_PROFILE_QUERY, { uuid: idOf(account) }, { as })).data?.publicMerchantProfile;

it('shows stores and what they sell, but no private people', async () => {
  expect(await ask('merchant')).toMatchObject({
    storeName: 'Prairie Vintage',
    features: ['E_COMMERCE_SELLER'],
    businessInfo: { publicLocation: { formattedLocationName: 'Springfield, IL' } },
  });
  expect(await ask('seller')).toBeNull();

  const uuid = idOf('merchant');
  const first = (await backend.ask(MERCHANT_ITEMS_QUERY, { uuid, pageSize: 2 })).data?.merchantItems;
  expect(first?.items).toHaveLength(2);
  const { continuationToken } = first ?? {};
  const next = (await backend.ask(MERCHANT_ITEMS_QUERY, { uuid, pageSize: 2, continuationToken })).data;
  expect(next?.merchantItems?.items).not.toContainEqual(first?.items?.[0]);
});

it('hides a store from whom its owner has blocked', async () => {
  await backend.ask(BlockUserDocument, { userId: idOf('buyer') }, { as: 'merchant' });
  expect(await ask('merchant', 'buyer')).toBeNull();
  expect(await ask('merchant', 'buyer2')).toMatchObject({ storeName: 'Prairie Vintage' });
});
