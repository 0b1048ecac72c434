import {
  ACCOUNT_REGISTER_VANITY_URL_MUTATION,
  ACCOUNT_VANITY_URL_CHECK_QUERY,
  ACCOUNT_VANITY_URL_QUERY,
} from '@/graphql/generated/vanity-url';
import { TestBackend } from '../../testing/testBackend';

const backend = new TestBackend();
beforeEach(() => backend.reset());

const register = (url: string) =>
  backend.ask(ACCOUNT_REGISTER_VANITY_URL_MUTATION, { url, linkType: 'USER' }, { as: 'buyer' });

it.each(['Farmhouse-Finds', 'terms', '12345', 'a/b'])('gives nobody the link "%s"', async (url) => {
  const { data } = await backend.ask(ACCOUNT_VANITY_URL_CHECK_QUERY, { url }, { as: 'buyer' });
  expect(data?.vanityUrlCheck).toEqual({ available: false });
  expect((await register(url)).errors).toHaveLength(1);
});

it('gives each person one link, for good', async () => {
  expect((await register('Maya-Sells')).errors).toBeUndefined();
  expect((await register('maya-again')).errors).toHaveLength(1);
  const userId = backend.world.people.named('buyer').id;
  const { data } = await backend.ask(ACCOUNT_VANITY_URL_QUERY, { userId }, { as: 'seller' });
  expect(data?.vanityUrl?.url).toMatch(/\/p\/maya-sells$/);
});
