import { GetChatDiscussionDocument } from '@/graphql/generated/chat';
import { MAKE_PICKUP_OFFER } from '@/graphql/generated/pickup';
import { TestBackend } from '../../testing/testBackend';
import { listings } from '../listings/listings';

const backend = new TestBackend();
beforeEach(() => backend.reset());

const SKATEBOARD = 'Skateboard, 8.25 inch deck';

function find(title: string) {
  const listing = listings(backend.world)
    .all()
    .find((one) => one.title === title);
  if (!listing) throw new Error(`Nobody sells "${title}"`);
  return listing;
}

async function offer(as: string, title: string, offerPrice = 30) {
  const itemId = String(find(title).id);
  const { data, errors } = await backend.ask(MAKE_PICKUP_OFFER, { itemId, offerPrice }, { as });
  return errors?.[0]?.extensions?.code ?? data?.makeOffer;
}

async function lastMessage(as: string, title: string) {
  const input = { listingId: find(title).listingId };
  const { data } = await backend.ask(GetChatDiscussionDocument, { input }, { as });
  return data?.chatDiscussion?.discussion?.messages?.[0]?.text;
}

it('reaches the seller’s conversation with its price', async () => {
  expect(await offer('buyer', SKATEBOARD, 1234.5)).toBe(true);
  expect(await lastMessage('kyle.bishop', SKATEBOARD)).toContain('$1,234.50');
  expect(await offer('buyer', SKATEBOARD, 0)).toBe(true);
  expect(await lastMessage('kyle.bishop', SKATEBOARD)).toContain('$0');
});

it('is refused for what isn’t for sale, isn’t somebody else’s or has no price to talk about', async () => {
  expect(await offer('kyle.bishop', SKATEBOARD)).toBe(403);
  expect(await offer('buyer', SKATEBOARD, -1)).toBe('OFFER_TOO_LOW');
  for (const price of [1e300, 19.994]) expect(await offer('buyer', SKATEBOARD, price)).toBe('OFFER_PRICE');
  expect(await offer('buyer', 'Violin, full size, with bow')).toBe('NOT_FOR_SALE');
  expect(await offer('buyer', '2021 Toyota RAV4 XLE')).toBe('NO_OFFERS');

  const ring = 'Garnet ring, size 7';
  expect(await offer('buyer', ring)).toBe(true);
  const parcel = { isHazardous: false, isQrCodeRequested: false, buyItNow: true };
  listings(backend.world).change(find(ring), { parcel });
  expect(await offer('buyer', ring)).toBe('NO_OFFERS');
});
