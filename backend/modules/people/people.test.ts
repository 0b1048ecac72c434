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
