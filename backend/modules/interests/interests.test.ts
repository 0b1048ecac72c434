import { HEADER_SESSION_ID } from '@/config/headers/names';
import { GetModularFeedDocument } from '@/graphql/generated/feed';
import { GetPossibleUserInterestsDocument, SelectUserInterestsDocument } from '@/graphql/generated/interests';
import { LoginWithEmailDocument } from '@/graphql/generated/sign-in';
import type { MemoryStore } from '../../memoryFile';
import { SEEDED_PASSWORD } from '../../people/seededPeople';
import { TestBackend } from '../../testing/testBackend';
import { liesIn } from '../categories/categoryTree';
import { listings } from '../listings/listings';

const backend = new TestBackend();
beforeEach(() => backend.reset());

const phone = { headers: { [HEADER_SESSION_ID]: 'first run' } };

const chosen = async (sender: object, at = backend) => {
  const { data } = await at.ask(GetPossibleUserInterestsDocument, undefined, sender);
  return (data?.possibleUserInterests?.interests ?? [])
    .filter(({ isSelected }) => isSelected)
    .sort((a, b) => (a.order ?? 0) - (b.order ?? 0))
    .map(({ name }) => name);
};

it('keeps what was chosen before the log-in, and shows it first on Home', async () => {
  const selections = [{ id: '9' }, { id: '6' }, { id: 'nonsense' }];
  await backend.ask(SelectUserInterestsDocument, { input: { selections } }, phone);
  expect(await chosen(phone)).toEqual(['Musical instruments', 'Sports & outdoors']);
  expect(await chosen({ headers: { [HEADER_SESSION_ID]: 'another phone' } })).toEqual([]);

  const email = 'member@lindora.test';
  await backend.ask(LoginWithEmailDocument, { email, password: SEEDED_PASSWORD }, phone);
  expect(await chosen({ as: 'member' })).toEqual(['Musical instruments', 'Sports & outdoors']);
  expect(await chosen(phone)).toEqual([]);

  const { data } = await backend.ask(GetModularFeedDocument, { input: {} }, { as: 'member' });
  const categories = (data?.modularFeed?.looseTiles ?? []).flatMap((tile) =>
    'listing' in tile ? (listings(backend.world).find(tile.listing?.listingId ?? '')?.categoryId ?? []) : [],
  );
  const isPreferred = (id = '') => liesIn(id, '9') || liesIn(id, '6');
  expect(categories.slice(0, 5).every(isPreferred)).toBe(true);
});

it('knows after a restart what was chosen before', async () => {
  let saved: ReturnType<MemoryStore['load']>;
  const store: MemoryStore = {
    load: () => saved,
    save: (memory) => {
      saved = structuredClone(memory);
    },
  };
  const before = new TestBackend(store);
  await before.ask(SelectUserInterestsDocument, { input: { selections: [{ id: '9' }] } }, { as: 'buyer' });
  before.end();

  const after = new TestBackend(store);
  expect(await chosen({ as: 'buyer' }, after)).toEqual(['Musical instruments']);
  after.end();
});
