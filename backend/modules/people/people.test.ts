import { ChangeLocationDocument } from '@/graphql/generated/account';
import { UPDATE_NAME_MUTATION } from '@/graphql/generated/account-details';
import { PUBLIC_PROFILE_QUERY } from '@/graphql/generated/profiles';
import { LocationSource } from '@/graphql/generated/schema';
import { GetAuthUserDocument } from '@/graphql/generated/session';
import { TestBackend } from '../../testing/testBackend';
import { listings } from '../listings/listings';

const backend = new TestBackend();

const SELLER = `query Seller($listingId: ID) {
  listing(listingId: $listingId) {
    owner { profile { name phoneNumber location { latitude } } account { email } userCapabilities { canSellAnotherListing } }
  }
}`;

it.each([
  ['nobody', undefined],
  ['a buyer', 'buyer'],
])('keeps what is private about a seller from %s', async (_, as) => {
  const seller = backend.world.people.named('seller');
  const [listing] = listings(backend.world).of(seller.id);
  const ask = async (reader: string | undefined) => {
    const body = { query: SELLER, variables: { listingId: listing?.listingId } };
    return (await backend.send('POST', '/graphql', body, { as: reader })).json();
  };
  const { name, phoneNumber, email } = seller;
  expect((await ask(as)).data.listing.owner).toEqual({
    profile: { name, phoneNumber: null, location: { latitude: null } },
    account: null,
    userCapabilities: null,
  });
  expect((await ask('seller')).data.listing.owner).toMatchObject({
    profile: { phoneNumber },
    account: { email },
  });
});

it.each([
  [{ zipcode: '60601' }, 'Chicago, IL'],
  [{ zipcode: '82190' }, '82190'],
  [{ latitude: 34.07, longitude: -118.4 }, 'Beverly Hills, CA'],
  [{ city: 'Boise', state: 'ID' }, 'Boise, ID'],
  [{ zipcode: '00000' }, undefined],
  [{}, undefined],
])('a profile moved to %j shows %s, unverified until its owner confirms it', async (place, publicName) => {
  const as = { as: 'buyer' };
  const shown = async () => (await backend.ask(GetAuthUserDocument, {}, as)).data?.me?.profile?.location;
  const before = await shown();
  const variables = { ...place, source: LocationSource.ZipCode };
  const { errors } = await backend.ask(ChangeLocationDocument, variables, as);
  expect(errors === undefined).toBe(publicName !== undefined);
  expect(await shown()).toMatchObject(publicName ? { publicName, verified: false } : { ...before });
});

it.each([
  [' Mary Ann ', 'Mary Ann'],
  ['x'.repeat(30), 'x'.repeat(30)],
  ['x'.repeat(31), undefined],
  ['  ', undefined],
])('takes %j as a first name as %j, and leaves the family name', async (name, taken) => {
  backend.reset();
  const [first = '', family] = backend.world.people.named('buyer').name.split(' ');
  const { errors } = await backend.ask(UPDATE_NAME_MUTATION, { name }, { as: 'buyer' });
  expect(errors === undefined).toBe(taken !== undefined);
  const { data } = await backend.ask(GetAuthUserDocument, {}, { as: 'buyer' });
  const firstName = taken ?? first;
  expect(data?.me?.profile).toMatchObject({ firstName, name: `${firstName} ${family}` });
});

it.each([
  ['deactivated', null],
  ['deleted', null],
  ['disabled', { notActive: true }],
])('shows of a %s account no more than it should', async (account, shown) => {
  const { id: userId } = backend.world.people.named(account);
  const { data } = await backend.ask(PUBLIC_PROFILE_QUERY, { userId });
  if (shown) expect(data?.publicProfile).toMatchObject(shown);
  else expect(data?.publicProfile).toBeNull();
});

it('counts the days in a row on which somebody has been here', async () => {
  const streakOf = async (as: string) =>
    (await backend.ask(GetAuthUserDocument, {}, { as })).data?.me?.profile?.dailyStreak;
  expect([await streakOf('seller'), await streakOf('buyer'), await streakOf('buyer')]).toEqual([0, 5, 5]);
  backend.clock.advance({ days: 1 });
  expect([await streakOf('seller'), await streakOf('buyer')]).toEqual([2, 6]);
  backend.clock.advance({ days: 2 });
  expect(await streakOf('buyer')).toBe(0);
});
