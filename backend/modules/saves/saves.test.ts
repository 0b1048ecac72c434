import {
  ADD_LISTING_TO_SAVED_LIST,
  CREATE_SAVED_LIST,
  DELETE_LISTING_FROM_SAVED_LIST,
  DELETE_SAVED_LIST,
  SAVED_LIST_ITEMS,
  SAVED_LISTS,
  SAVED_LISTS_WITH_LISTING_ID_STATUS,
} from '@/graphql/generated/saved-lists';
import { TestBackend } from '../../testing/testBackend';
import { listings } from '../listings/listings';

const backend = new TestBackend();
beforeEach(() => backend.reset());

const listsOf = async (as: string) =>
  (await backend.ask(SAVED_LISTS, undefined, { as })).data?.savedLists ?? [];

it('has a list for everybody from the start, which can’t be deleted', async () => {
  const [quickSave, ...others] = await listsOf('member');
  expect(quickSave).toMatchObject({ isQuickSave: true, itemCount: 0, photo: '' });
  expect(others).toEqual([]);
  const { errors } = await backend.ask(
    DELETE_SAVED_LIST,
    { savedListId: quickSave?.id ?? '' },
    { as: 'member' },
  );
  expect(errors).toMatchObject([{ extensions: { code: 403 } }]);
});

it('keeps what is saved in its owner’s lists only', async () => {
  const as = 'member';
  await backend.ask(CREATE_SAVED_LIST, { name: ' Kitchen ' }, { as });
  const savedListId = (await listsOf(as)).find(({ name }) => name === 'Kitchen')?.id ?? '';
  const [listing] = listings(backend.world).all();
  const variables = { savedListId, listingId: listing?.listingId ?? '' };
  const isSavedIn = async () => {
    const { data } = await backend.ask(SAVED_LISTS_WITH_LISTING_ID_STATUS, variables, { as });
    return data?.savedListsWithListingIdStatus
      ?.filter(({ itemSaved }) => itemSaved)
      .map(({ savedList }) => savedList?.name);
  };
  const { errors } = await backend.ask(ADD_LISTING_TO_SAVED_LIST, variables, { as: 'buyer' });
  // The words stand where the app's dialogs read them.
  const error = { title: 'No longer there', description: 'This list no longer exists.' };
  expect(errors).toMatchObject([{ extensions: { code: 404, exception: { originalError: { error } } } }]);
  expect(await isSavedIn()).toEqual([]);
  await backend.ask(ADD_LISTING_TO_SAVED_LIST, variables, { as });
  expect(await isSavedIn()).toEqual(['Kitchen']);
  // The app names the same thing by its other id here.
  await backend.ask(DELETE_LISTING_FROM_SAVED_LIST, { savedListId, listingId: String(listing?.id) }, { as });
  expect(await isSavedIn()).toEqual([]);
});

it('shows a long list in pages, with what is sold by now', async () => {
  const [quickSave] = await listsOf('buyer');
  const readPage = async (page: number) => {
    const variables = { savedListId: quickSave?.id ?? '', page };
    return (await backend.ask(SAVED_LIST_ITEMS, variables, { as: 'buyer' })).data?.savedListItems;
  };
  const items = (await Promise.all([1, 2, 3].map(readPage))).flatMap((page) => page?.items ?? []);
  expect(new Set(items.map(({ id }) => id)).size).toBe(45);
  expect(items.map(({ state }) => state)).toEqual(expect.arrayContaining(['LISTED', 'SOLD', 'UNLISTED']));
  expect((await readPage(4))?.items).toEqual([]);
});
