import {
  GetMyServicesDocument,
  GetServiceListingsDocument,
  GetServicePostPurchaseReviewDocument,
  GetServicesAutocompleteSuggestionsDocument,
  PostServiceListingDocument,
  RepostServiceListingDocument,
  UpdateServiceListingDocument,
  ValidateServiceListingDocument,
} from '@/graphql/generated/services';
import { TestBackend } from '../../testing/testBackend';
import { identityChecks } from '../identity/identityChecks';

const backend = new TestBackend();
beforeEach(() => backend.reset());

const formValues = {
  businessName: 'Bulbs at Night',
  introduction: 'We plant bulbs while you sleep, and you find out in spring. '.repeat(3),
  categoryId: '109',
  location: '62711',
  quoteMinCents: 1999,
  quoteRate: '1',
};

async function search(params: Record<string, string>, pageCursor?: string | null) {
  const searchParams = Object.entries(params).map(([key, value]) => ({ key, value }));
  const { data } = await backend.ask(GetServiceListingsDocument, { input: { searchParams, pageCursor } });
  const feed = data?.modularFeed;
  const services = (feed?.looseTiles ?? []).map((tile) =>
    'inHouseService' in tile
      ? tile.inHouseService
      : 'thumbtackService' in tile
        ? tile.thumbtackService
        : null,
  );
  return { names: services.map((service) => service?.businessName), pageCursor: feed?.pageCursor };
}

const listOwn = async (as: string) =>
  (await backend.ask(GetMyServicesDocument, {}, { as })).data?.myServices?.services ?? [];

it('finds both kinds of providers of a trade, page by page, and only near the place', async () => {
  const trade = { q: 'House cleaning', cid: '101', service_category: 'house_cleaning' };
  const first = await search(trade);
  expect(first.names).toHaveLength(10);
  expect(first.names[0]).toBe('Rosa’s Spotless Homes');
  const second = await search(trade, first.pageCursor);
  expect(second.pageCursor).toBeNull();
  expect(new Set([...first.names, ...second.names]).size).toBe(12);
  expect((await search({ ...trade, zipcode: '98101' })).names).toEqual([]);
  expect((await search({ q: 'upholstery chairs' })).names).toEqual(['Prairie Vintage Upholstery']);
  expect((await search({ q: 'Piano tuning', cid: '108' })).names).toEqual([]);
});

it('suggests trades and firms that begin like what has been typed', async () => {
  const input = { params: [{ key: 'prefix', value: 'clea' }] };
  const { data } = await backend.ask(GetServicesAutocompleteSuggestionsDocument, { input });
  const labels = data?.servicesAutocompleteSuggestions?.suggestions?.map(({ label }) => label);
  expect(labels).toEqual(expect.arrayContaining(['House cleaning', 'Clear Drain Plumbing']));
});

it('shows a posted service to its owner at once, and to everybody after the check', async () => {
  const post = () => backend.ask(PostServiceListingDocument, { input: { formValues } }, { as: 'shop' });
  const { data } = await post();
  expect(data?.createServiceListing).toMatchObject({
    errors: [],
    service: { status: { value: 'PENDING' }, quote: { startingCost: 19.99, rate: '1', costUnit: 'hour' } },
  });
  // The answer got lost, and the app asks again.
  expect((await post()).data?.createServiceListing?.service?.id).toBe(
    data?.createServiceListing?.service?.id,
  );
  expect((await listOwn('shop')).map(({ businessName }) => businessName)[0]).toBe('Bulbs at Night');
  expect((await search({ q: 'bulbs night' })).names).toEqual([]);
  backend.clock.advance({ minutes: 1 });
  expect((await search({ q: 'bulbs night' })).names).toEqual(['Bulbs at Night']);
});

it('lets nobody post who hasn’t shown who they are', async () => {
  const flag = async () =>
    (
      await backend.ask(
        GetServicePostPurchaseReviewDocument,
        { input: { variant: 'POST' } },
        { as: 'newshop' },
      )
    ).data?.servicePostPurchaseReview?.securityFlag;
  expect(await flag()).toBe('CERTALO_REQUIRED');
  const { errors } = await backend.ask(
    PostServiceListingDocument,
    { input: { formValues, paymentDetails: { paymentAmount: { value: 0, currency: 'USD' } } } },
    { as: 'newshop' },
  );
  expect(errors).toHaveLength(1);
  const { id } = backend.world.people.named('newshop');
  identityChecks(backend.world).set(id, { applicantId: '', submitted: backend.clock.now() });
  expect(await flag()).toBe('CERTALO_PENDING');
  backend.clock.advance({ minutes: 1 });
  expect(await flag()).toBeNull();
});

it('says what is wrong with a service', async () => {
  const input = {
    formValues: { ...formValues, introduction: `${formValues.introduction} Crypto!`, location: '00000' },
  };
  const { data } = await backend.ask(ValidateServiceListingDocument, { input }, { as: 'shop' });
  expect(data?.validateServiceListing?.errors?.map(({ source }) => source?.pointer)).toEqual([
    'introduction',
    'location',
  ]);
});

it('changes and reposts only what is the caller’s, and reposts only what has expired', async () => {
  const own = await listOwn('shop');
  expect(own.map(({ status, daysLeft }) => [status?.value, daysLeft])).toEqual([
    ['PENDING', 29],
    ['REJECTED', 24],
    ['ACTIVE', 19],
    ['ACTIVE', 1],
    ['EXPIRED', 0],
  ]);
  const idOf = (state: string) => own.find(({ status }) => status?.value === state)?.id ?? '';
  const repost = (state: string, as: string) =>
    backend.ask(RepostServiceListingDocument, { input: { servicePostId: idOf(state) } }, { as });
  expect((await repost('ACTIVE', 'shop')).errors).toHaveLength(1);
  expect((await repost('EXPIRED', 'buyer')).errors).toHaveLength(1);
  expect((await repost('EXPIRED', 'shop')).errors).toBeUndefined();

  const update = (as: string) =>
    backend.ask(
      UpdateServiceListingDocument,
      { input: { servicePostId: idOf('ACTIVE'), formValues, version: 1 } },
      { as },
    );
  expect((await update('buyer')).errors).toHaveLength(1);
  await update('shop');
  const changed = (await listOwn('shop')).find(({ id }) => id === idOf('ACTIVE'));
  // What the form no longer holds is gone; the photo stays.
  expect(changed).toMatchObject({
    businessName: 'Bulbs at Night',
    numReviews: 0,
    yearFounded: null,
    rating: null,
  });
  expect(changed?.imageUrl).toBe(own.find(({ id }) => id === idOf('ACTIVE'))?.imageUrl);
});

it('opens a business at Google only with the token of its owner', async () => {
  const ask = (path: string, token: string) =>
    backend.send('GET', `/google-business${path}`, undefined, {
      headers: { authorization: `Bearer ${token}` },
    });
  expect((await ask('/v1/accounts', 'made-up')).status).toBe(401);
  const { page, key } = await (
    await backend.send('POST', '/provider-sign-in', { provider: 'Google' })
  ).json();
  await backend.send('POST', new URL(page).pathname, 'choice=maya&email=on');
  const { proof } = await (await backend.send('POST', '/provider-sign-in-outcome', { key })).json();
  expect(await (await ask('/v1/accounts', proof)).json()).toEqual({ accounts: [{ name: 'accounts/maya' }] });
  const { locations } = await (await ask('/v1/accounts/maya/locations', proof)).json();
  const reviews = await (await ask(`/v4/accounts/maya/${locations[0].name}/reviews`, proof)).json();
  expect(reviews).toMatchObject({ averageRating: 4.5, totalReviewCount: 8 });
  expect((await ask('/v1/accounts/robin/locations', proof)).status).toBe(401);
});
