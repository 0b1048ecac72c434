import { GetChatDiscussionDocument, PostFirstMessageDocument } from '@/graphql/generated/chat';
import { StartAutosVerifiedCheckoutDocument } from '@/graphql/generated/verified-checkout';
import { TestBackend } from '../../testing/testBackend';
import { notifications } from '../inbox/notifications';
import { listings } from '../listings/listings';

const backend = new TestBackend();
beforeEach(() => backend.reset());

const idOf = (account: string) => String(backend.world.people.named(account).id);

async function writeAbout(title: string) {
  const listingId =
    listings(backend.world)
      .all()
      .find((listing) => listing.title.startsWith(title))?.listingId ?? '';
  await backend.ask(
    PostFirstMessageDocument,
    { input: { listingId, text: 'Shall we meet?' } },
    { as: 'buyer' },
  );
  return listingId;
}

async function start(listingId: string, seller: string, as: string, buyer = 'buyer') {
  const input = { listingId, buyerId: idOf(buyer), sellerId: idOf(seller) };
  const { data, errors } = await backend.ask(StartAutosVerifiedCheckoutDocument, { input }, { as });
  return data?.startAutosVerifiedCheckout?.landingUrl ?? String(errors?.[0]?.extensions?.code);
}

it('is one checkout with a page for each side, and the chat tells how far both are', async () => {
  const listingId = await writeAbout('2015 Honda Civic');
  const progress = async (as: string) => {
    const { data } = await backend.ask(GetChatDiscussionDocument, { input: { listingId } }, { as });
    return data?.chatDiscussion?.autosVerifiedCheckoutTransaction;
  };
  expect(await progress('buyer')).toBeNull();

  const landingUrl = await start(listingId, 'rosa.medina', 'buyer');
  expect(await start(listingId, 'rosa.medina', 'buyer')).toBe(landingUrl);
  const sellersUrl = await start(listingId, 'rosa.medina', 'rosa.medina');
  expect(sellersUrl).not.toBe(landingUrl);

  const { pathname } = new URL(landingUrl);
  const headers = { 'content-type': 'application/x-www-form-urlencoded' };
  const publish = jest.spyOn(backend.realtime, 'publish');
  // The second press of the same button.
  for (const body of ['step=0', 'step=0', 'step=1']) await backend.send('POST', pathname, body, { headers });
  const told = publish.mock.calls
    .filter(([, name]) => name === 'new_chat_message')
    .map(([userId]) => String(userId));
  expect(told).toEqual([idOf('buyer'), idOf('rosa.medina'), idOf('buyer'), idOf('rosa.medina')]);
  const steps = { buyerTransactionStep: 2, sellerTransactionStep: 0 };
  expect(await progress('buyer')).toMatchObject({ ...steps, landingUrl });
  expect(await progress('rosa.medina')).toMatchObject({ ...steps, landingUrl: sellersUrl });
});

it('takes money for a car from one buyer only', async () => {
  const listingId = await writeAbout('2015 Honda Civic');
  await backend.ask(PostFirstMessageDocument, { input: { listingId, text: 'Hi' } }, { as: 'member' });
  const headers = { 'content-type': 'application/x-www-form-urlencoded' };
  const pages: string[] = [];
  for (const buyer of ['buyer', 'member']) {
    const { pathname } = new URL(await start(listingId, 'rosa.medina', buyer, buyer));
    await backend.send('POST', pathname, 'step=0', { headers });
    pages.push(pathname);
  }
  const pay = async (pathname = '') => (await backend.send('POST', pathname, 'step=1', { headers })).status;
  expect([await pay(pages[1]), await pay(pages[0]), await pay(pages[1])]).toEqual([200, 400, 200]);
  const news = notifications(backend.world).of(Number(idOf('rosa.medina')));
  expect(news.filter(({ text }) => text.includes('has paid for'))).toHaveLength(1);
  expect(listings(backend.world).find(listingId)?.state).toBe('SOLD');
});

it('is for the two who talk about a private car', async () => {
  const listingId = await writeAbout('2015 Honda Civic');
  expect(await start(listingId, 'rosa.medina', 'buyer2')).toBe('403');
  expect(await start(listingId, 'seller', 'buyer')).toBe('403');
  expect(await start(await writeAbout('2018 Mazda'), 'dealer', 'buyer')).toBe('403');
  expect(await start(await writeAbout('Skateboard'), 'seller', 'buyer')).toBe('403');
});
