import { GetInboxAlertsDocument } from '@/graphql/generated/inbox-alerts';
import { GetRateTransactionDocument, RateTransactionDocument } from '@/graphql/generated/ratings';
import { TestBackend } from '../../testing/testBackend';
import { discussions } from '../chat/discussions';
import { listings } from '../listings/listings';

const backend = new TestBackend();
beforeEach(() => backend.reset());

const SKILLET = 'Cast iron skillet, 12 inch';

const person = (account: string) => backend.world.people.named(account);

function sell(title: string) {
  const all = listings(backend.world);
  const listing = all.all().find((one) => one.title === title);
  return listing && all.change(listing, { state: 'SOLD' });
}

async function look(as: string, listingId: string) {
  const { data, errors } = await backend.ask(GetRateTransactionDocument, { listingId }, { as });
  const names = data?.rateTransaction?.users?.map(({ profile }) => profile?.name);
  return { ...data?.rateTransaction, names, code: errors?.[0]?.extensions?.code };
}

async function rate(as: string, listingId: string, rated?: string, stars?: number, attributes?: string[]) {
  const userId = rated && String(person(rated).id);
  const data = { listingId, userId, stars, attributes };
  const { errors } = await backend.ask(RateTransactionDocument, { data }, { as });
  return errors?.[0]?.extensions?.code;
}

it('lets seller and buyer rate each other once, and shows it on their profiles', async () => {
  const listingId = sell(SKILLET)?.listingId ?? '';
  const praise = ['Friendly', 'On time', 'Communicative', 'Reliable'];
  expect(await look('seller', listingId)).toMatchObject({
    names: ['Ben Carter', 'Priya Nair', 'Wendy Cho'],
    starAttributes: [{}, {}, {}, {}, { attributes: praise }],
    alreadyRated: false,
  });
  const before = person('member').rating;
  expect(await rate('seller', listingId, 'member', 1, ['Late', 'Friendly'])).toBeUndefined();
  expect(person('member')).toMatchObject({ rating: { count: before.count + 1 }, compliments: {} });
  expect(person('member').rating.average).toBeLessThan(before.average);
  expect(await rate('seller', listingId, 'member', 5)).toBe('ALREADY_RATED');
  expect(await rate('seller', listingId, 'buyer2', 5)).toBe('ALREADY_RATED');

  const { data } = await backend.ask(
    GetInboxAlertsDocument,
    { input: { type: 'NOTIFICATIONS' } },
    { as: 'member' },
  );
  expect(data?.inboxAlerts?.alerts).toContainEqual(
    expect.objectContaining({ type: 'rating_invitation', objectId: listingId }),
  );
  const friendly = person('seller').compliments.Friendly ?? 0;
  expect(await rate('member', listingId, 'seller', 5, ['Friendly', 'Rich'])).toBeUndefined();
  expect(person('seller').compliments).toMatchObject({ Friendly: friendly + 1 });
  expect(person('seller').compliments).not.toHaveProperty('Rich');
  expect(await look('member', listingId)).toMatchObject({ alreadyRated: true });
});

it('asks more of a buyer whom nobody has named than a question', async () => {
  const listingId = sell(SKILLET)?.listingId ?? '';
  const seller = person('seller');
  const chats = discussions(backend.world);
  const chat = chats.prepare(person('buyer').id, seller.id, listingId);
  chats.post(chat, person('buyer').id, { text: 'Hi' });
  expect((await look('buyer', listingId)).code).toBe(403);
  expect(await rate('buyer', listingId, 'seller', 1)).toBe(403);
  chats.post(chat, seller.id, { text: 'It’s yours. Come by at six.' });
  expect(await rate('buyer', listingId, 'seller', 5)).toBeUndefined();
});

it('belongs to the two sides of a sale', async () => {
  const listingId = sell(SKILLET)?.listingId ?? '';
  expect((await look('buyer', listingId)).code).toBe(403);
  expect(await rate('buyer', listingId, 'seller', 1)).toBe(403);
  expect(await rate('seller', listingId, 'buyer', 1)).toBe(403);
  expect(await rate('member', listingId, 'buyer2', 1)).toBe(403);
  expect(await rate('seller', listingId, 'member', 6)).toBe('STARS_REQUIRED');
  // Sold elsewhere: nobody who only asked has a say any more.
  expect(await rate('seller', listingId)).toBeUndefined();
  expect(await rate('member', listingId, 'seller', 1)).toBe(403);
  const onOffer = listings(backend.world)
    .of(person('seller').id)
    .find(({ state }) => state === 'LISTED');
  expect((await look('seller', onOffer?.listingId ?? '')).code).toBe('NOT_SOLD');
});
