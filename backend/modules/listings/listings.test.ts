import { AUTOS_CREATE_PROXY_NUMBER, GET_VEHICLE_INSTANT_OFFER } from '@/graphql/generated/autos';
import { GetChatDiscussionDocument } from '@/graphql/generated/chat';
import {
  GetItemDetailDataByItemIdDocument,
  GetItemDetailDataByListingIdDocument,
  GetItemUpsellListDataDocument,
} from '@/graphql/generated/item-detail';
import { PUBLIC_PROFILE_QUERY, PUBLIC_PROFILE_USER_LISTINGS_QUERY } from '@/graphql/generated/profiles';
import { TestBackend } from '../../testing/testBackend';
import { listings } from './listings';

const backend = new TestBackend();
beforeEach(() => backend.reset());

const titled = (title: string) => {
  const listing = listings(backend.world)
    .all()
    .find((one) => one.title === title);
  if (!listing) throw new Error(`Nothing is called ${title}`);
  return listing;
};

async function open(title: string, as?: string, deviceLocation?: { latitude: number; longitude: number }) {
  const { listingId } = titled(title);
  const variables = { listingId, isLoggedIn: as !== undefined, deviceLocation };
  return (await backend.ask(GetItemDetailDataByListingIdDocument, variables, { as })).data?.listing;
}

it.each([
  ['Table lamp with linen shade', { isOwnItem: true, isSold: false, lastEdited: null }],
  ['Mid-century sofa, blue', { isOwnItem: false, isGoodDeal: true, formattedOriginalPrice: '$400' }],
  ['Garnet ring, size 7', { isFirmOnPrice: true, formattedPrice: '$110' }],
  ['Moving boxes, about 40, free', { price: '0', formattedPrice: 'Free' }],
  ['Violin, full size, with bow', { isSold: true }],
  ['Upright piano', { isUnlisted: true }],
  ['Two concert tickets, Friday', { isRemoved: true }],
  ['2013 Chevrolet Malibu', { formattedPrice: 'Call for price', isAutosPost: true }],
])('describes "%s" as what it is', async (title, expected) => {
  expect(await open(title, 'buyer')).toMatchObject(expected);
});

it('finds a listing by its item id too, and says so when there is none', async () => {
  const { id, title } = titled('Garnet ring, size 7');
  const ask = (itemId: number) =>
    backend.ask(GetItemDetailDataByItemIdDocument, { itemId, isLoggedIn: false });
  expect((await ask(id)).data?.listing?.title).toBe(title);
  expect((await ask(7)).errors).toMatchObject([{ extensions: { code: 404 } }]);
});

it('has an offer of a dealer for a car that is neither old nor worn, and tells only its owner', async () => {
  const ask = async (title: string, as: string) => {
    const { data } = await backend.ask(
      GET_VEHICLE_INSTANT_OFFER,
      { listingId: titled(title).listingId },
      { as },
    );
    return data?.getAutosInstantOffer;
  };
  const civic = '2015 Honda Civic LX, one owner';
  const { modalData } = (await ask(civic, 'rosa.medina')) ?? {};
  const page = await backend.send('GET', modalData?.buttons?.[0]?.actionUrl ?? '');
  expect(await page.text()).toContain('$7,350');
  const guessed = await backend.send('GET', `/instant-offers/${titled(civic).listingId}`);
  expect(guessed.status).toBe(404);
  expect(await ask(civic, 'buyer')).toBeNull();
  expect(await ask('2008 Ford F-150, runs strong', 'code')).toMatchObject({ showModal: false });
});

it('ships to a buyer only where parcels go', async () => {
  const shipsTo = async (latitude: number, longitude: number) =>
    (await open('Garnet ring, size 7', undefined, { latitude, longitude }))?.fulfillmentDetails
      ?.canShipToBuyer;
  expect(await shipsTo(45.52, -122.67)).toBe(true);
  expect(await shipsTo(21.31, -157.85)).toBe(false);
});

it('forwards calls to a dealer for the person who asks', async () => {
  const { listingId, sellerId } = titled('2013 Chevrolet Malibu');
  const ask = async (account: string) => {
    const buyerId = String(backend.world.people.named('buyer').id);
    const variables = { data: { buyerId, sellerId: String(sellerId), listingId } };
    return backend.ask(AUTOS_CREATE_PROXY_NUMBER, variables, { as: account });
  };
  expect((await ask('buyer')).data?.createProxyNumber?.proxyNumber).toMatch(/^44755501\d\d$/);
  expect((await ask('buyer2')).errors).toMatchObject([{ extensions: { code: 403 } }]);
});

it("shows the seller's other items page by page, never the open one", async () => {
  const { listingId, sellerId } = titled('Garnet ring, size 7');
  const ids: string[] = [];
  let pageCursor: string | null | undefined;
  do {
    const input = { listingId, ownerId: String(sellerId), pageSize: 20, pageCursor };
    const { data } = await backend.ask(GetItemUpsellListDataDocument, { input });
    const { looseTiles, pageCursor: next } = data?.itemDetailMoreItems ?? {};
    expect(looseTiles?.[0]).toMatchObject({ tileType: pageCursor ? 'LISTING' : 'BANNER' });
    ids.push(
      ...(looseTiles ?? []).flatMap((tile) => ('listing' in tile ? (tile.listing?.listingId ?? []) : [])),
    );
    pageCursor = next;
  } while (pageCursor);
  expect(ids).toHaveLength(44);
  expect(new Set(ids).size).toBe(44);
  expect(ids).not.toContain(listingId);
});

it('opens the report about a car that has one', async () => {
  const report = (await open('2015 Honda Civic LX, one owner'))?.vehicleAttributes
    ?.vehicleExternalHistoryReport;
  const page = await backend.send('GET', new URL(report?.reportUrl ?? '').pathname);
  expect(await page.text()).toContain('One accident');
  expect((await backend.send('GET', '/vehicle-reports/nothing-1')).status).toBe(404);
});

it('shows a change on the item page, among the seller’s items and in the chats about it', async () => {
  const teapot = titled('Red enamel teapot');
  listings(backend.world).change(teapot, { title: 'Blue enamel teapot', price: 12, pictures: [] });
  expect(await open('Blue enamel teapot')).toMatchObject({ formattedPrice: '$12', photos: [] });

  const { listingId, sellerId } = teapot;
  const chat = await backend.ask(GetChatDiscussionDocument, { input: { listingId } }, { as: 'buyer' });
  expect(chat.data?.chatDiscussion?.listing).toMatchObject({ title: 'Blue enamel teapot' });

  const countSold = async () => {
    const { data } = await backend.ask(PUBLIC_PROFILE_QUERY, { userId: sellerId });
    return data?.publicProfile?.itemsSold ?? 0;
  };
  const earlier = await countSold();
  listings(backend.world).change(teapot, { state: 'SOLD' });
  expect(await countSold()).toBe(earlier + 1);
});

it('shows all that a seller has and had on the profile, without what was taken back', async () => {
  const userId = String(backend.world.people.named('seller').id);
  const states: unknown[] = [];
  let pageCursor: string | null | undefined;
  do {
    const { data } = await backend.ask(PUBLIC_PROFILE_USER_LISTINGS_QUERY, { userId, pageCursor });
    states.push(...(data?.userListings?.listings ?? []).map(({ state }) => state));
    pageCursor = data?.userListings?.pageCursor;
  } while (pageCursor);
  expect(states).toEqual([...Array(45).fill('LISTED'), ...Array(3).fill('SOLD')]);
});
