import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { refusal } from '@/data/testing/fakeServer';
import { openScreen, server } from '@/domain/testing/openScreen';
import {
  CREATE_SAVED_LIST,
  DELETE_LISTING_FROM_SAVED_LIST,
  DELETE_SAVED_LIST,
  RENAME_SAVED_LIST,
  SAVED_LIST_ITEMS,
  SAVED_LISTS,
  SAVED_LISTS_WITH_LISTING_ID_STATUS,
} from '@/graphql/generated/saved-lists';
import { ListingState } from '@/graphql/generated/schema';
import { DeleteSearchAlertByIdDocument, GetSearchAlertsDocument } from '@/graphql/generated/search-alerts';
import { GetSimilarListingsAlertIdDocument } from '@/graphql/generated/similar-items-alert';
import { navigationRef } from '@/navigation/navigationRef';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { FavoritesRoute, FeedRoute } from '@/navigation/routes/search';
import { SavedItemsScreen } from './items/SavedItemsScreen';
import { SavedListsScreen } from './lists/SavedListsScreen';
import { SavedSearchesScreen } from './searches/SavedSearchesScreen';
import { CreateSavedListModalScreen } from './sheet/CreateSavedListModalScreen';

const press = async (name: string | RegExp) =>
  userEvent.setup().press(await screen.findByRole('button', { name }));

/** Behind each row there is a button of that name, too. */
const confirmDelete = async () => {
  const buttons = await screen.findAllByRole('button', { name: 'Delete' });
  for (const button of buttons.slice(-1)) await userEvent.setup().press(button);
};

describe('the lists', () => {
  const lists = [
    { id: 'list-1', name: 'Kitchen', itemCount: 1, isQuickSave: false },
    { id: 'quicksave-7', name: 'Saved items', itemCount: 0, isQuickSave: true },
  ];

  it('stand below the one that everybody has, and new ones join them', async () => {
    const held = [...lists];
    server.answer(SAVED_LISTS, () => ({ savedLists: held }));
    server.answer(CREATE_SAVED_LIST, ({ name }) => {
      held.unshift({ id: 'list-2', name, itemCount: 2, isQuickSave: false });
      return { createSavedList: true };
    });
    await openScreen(SavedListsScreen, { user: {}, leadsTo: [FavoritesRoute.SavedItems] });
    await screen.findByText('Kitchen');
    expect(screen.getAllByText(/^\d items?$/).map(({ props }) => props.children)).toEqual([
      '0 items',
      '1 item',
    ]);

    await press('Create new list');
    expect(await screen.findByRole('button', { name: 'Save' })).toBeDisabled();
    await userEvent.setup().type(screen.getByTestId('SavedListFormModal.input'), 'Garden');
    await press('Save');
    expect(await screen.findByText('2 items')).toBeOnTheScreen();

    expect(screen.getAllByRole('button', { name: /^Delete / })).toHaveLength(2);
    await press(/^Kitchen/);
    expect(await screen.findByText(/^SavedItems .*"id":"list-1"/)).toBeOnTheScreen();
  });
});

describe('a list', () => {
  const list = { id: 'list-1', name: 'Kitchen', itemCount: 45, imageUrl: '', isQuickSave: false };
  const titles = Array.from({ length: 45 }, (_, index) => `Pan ${index + 1}`);
  let held: string[];

  beforeEach(() => {
    held = [...titles];
    server.answer(SAVED_LIST_ITEMS, ({ page }) => ({
      savedListItems: {
        items: held.slice((page - 1) * 20, page * 20).map((title) => ({
          id: title,
          listingId: title,
          title,
          price: '20.00',
          owner: { profile: { isSubPrimeDealer: title === 'Pan 3' } },
          state: title === 'Pan 2' ? ListingState.Sold : ListingState.Listed,
        })),
        currentPage: page,
        totalItemCount: held.length,
      },
    }));
    server.answer(DELETE_LISTING_FROM_SAVED_LIST, ({ listingId }) => {
      held = held.filter((title) => title !== listingId);
      return { deleteListingFromSavedList: true };
    });
  });

  const open = () =>
    openScreen(SavedItemsScreen, {
      route: FavoritesRoute.SavedItems,
      params: { list },
      user: {},
      leadsTo: [LDNavigableRoute.ErrorDialog],
    });

  it('lets an item go, with its alert if no other list holds it', async () => {
    server.answer(SAVED_LISTS_WITH_LISTING_ID_STATUS, { savedListsWithListingIdStatus: [] });
    server.answer(GetSimilarListingsAlertIdDocument, {
      similarListingAlert: { id: '1', alertId: 'alert-1' },
    });
    server.answer(DeleteSearchAlertByIdDocument, { deleteSearchAlert: 'alert-1' });
    await open();
    expect(await screen.findByText('Sold')).toBeOnTheScreen();
    expect(screen.getAllByText('Call for price')).toHaveLength(1);
    await press('Delete Pan 1');
    await confirmDelete();
    expect(await screen.findByText('Alert removed')).toBeOnTheScreen();
    expect(screen.queryByText('Pan 1')).not.toBeOnTheScreen();
    expect(server.sent('DeleteSearchAlertById')).toMatchObject([{ variables: { id: 'alert-1' } }]);
  });

  it('leaves out no item where others have gone', async () => {
    server.answer(SAVED_LISTS_WITH_LISTING_ID_STATUS, { savedListsWithListingIdStatus: [] });
    server.answer(GetSimilarListingsAlertIdDocument, { similarListingAlert: null });
    await open();
    await press('Delete Pan 1');
    await confirmDelete();
    await waitFor(() => expect(screen.queryByText('Pan 1')).not.toBeOnTheScreen());
    fireEvent(screen.getByText('Pan 2'), 'endReached');
    // The next item has moved up into the first page: that one is asked for again.
    await waitFor(() => {
      const pages = server.sent('savedListItems').map(({ variables }) => variables.page);
      expect(pages.slice(0, 2)).toEqual([1, 1]);
    });
  });

  it('keeps its name when the server refuses another', async () => {
    server.answer(RENAME_SAVED_LIST, () => refusal(400, 'Too long'));
    await open();
    await press('Edit');
    await userEvent.setup().type(await screen.findByTestId('SavedListFormModal.input'), ' and more');
    await press('Save');
    expect(await screen.findByText(/^\/error-dialog .*Too long/)).toBeOnTheScreen();
    await act(async () => {});
    expect(server.sent('renameSavedList')).toMatchObject([{ variables: { newName: 'Kitchen and more' } }]);
    expect(screen.queryByText('Kitchen and more')).not.toBeOnTheScreen();
  });

  it('gets its name in a sheet that other screens open', async () => {
    server.answer(RENAME_SAVED_LIST, { renameSavedList: true });
    const onListUpdated = jest.fn();
    await openScreen(CreateSavedListModalScreen, {
      route: LDNavigableRoute.CreateSavedListModel,
      params: { savedListId: 'list-1', savedListName: 'Kitchen', title: 'Rename list', onListUpdated },
      user: {},
    });
    expect(await screen.findByText('Rename list')).toBeOnTheScreen();
    await userEvent.setup().type(screen.getByDisplayValue('Kitchen'), ' tools');
    await press('Save');
    await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('Home'));
    expect(onListUpdated).toHaveBeenCalledWith('Kitchen tools');
    expect(server.sent('renameSavedList')).toMatchObject([
      { variables: { savedListId: 'list-1', newName: 'Kitchen tools' } },
    ]);
    expect(await screen.findByText(/^Home/)).toBeOnTheScreen();
  });

  it('closes once it is deleted', async () => {
    server.answer(DELETE_SAVED_LIST, { deleteSavedList: true });
    await open();
    await press('Edit');
    await press('Delete list');
    await confirmDelete();
    await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('Home'));
    expect(server.sent('deleteSavedList')).toMatchObject([{ variables: { savedListId: 'list-1' } }]);
  });

  it('keeps its items when they can’t be loaded anew, and says so', async () => {
    await open();
    await screen.findByText('Pan 1');
    server.answer(SAVED_LIST_ITEMS, () => refusal(500, 'Not now'));
    fireEvent(screen.getByText('Pan 1'), 'refresh');
    expect(await screen.findByText(/^\/error-dialog .*Not now/)).toBeOnTheScreen();
    expect(screen.getByText('Pan 1', { includeHiddenElements: true })).toBeOnTheScreen();
  });
});

test('a search alert leads to what it found, and leaves the list once it is deleted', async () => {
  server.answer(GetSearchAlertsDocument, {
    searchAlerts: {
      alerts: [
        { alertId: '1', query: 'lamp', filters: ' Home,, 10 miles ', vertical: null },
        { alertId: '2', query: null, filters: null, vertical: null },
      ],
    },
  });
  server.answer(DeleteSearchAlertByIdDocument, { deleteSearchAlert: '1' });
  await openScreen(SavedSearchesScreen, { user: {}, leadsTo: [FeedRoute.SearchAlertFeed] });
  expect(await screen.findByText('Home,  10 miles')).toBeOnTheScreen();
  expect(screen.getAllByRole('button', { name: /^Delete / })).toHaveLength(1);

  await press('Delete lamp');
  await confirmDelete();
  expect(await screen.findByText('No saved searches')).toBeOnTheScreen();
  await waitFor(() =>
    expect(server.sent('DeleteSearchAlertById')).toMatchObject([
      { variables: { id: '1', source: 'FOR SALE' } },
    ]),
  );
});
