import { screen, userEvent } from '@testing-library/react-native';
import * as events from '@/analytics/logEvent';
import { openScreen, server } from '@/domain/testing/openScreen';
import {
  DELETE_SAVED_LIST,
  RENAME_SAVED_LIST,
  SAVED_LIST_ITEMS,
  SAVED_LISTS,
} from '@/graphql/generated/saved-lists';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { SavedListingsScreen } from '../items/SavedItemsScreen';
import { CreateSavedListModalScreen } from '../sheet/CreateSavedListModalScreen';
import { SavedListsScreen } from './SavedListsScreen';

const logEvent = jest.spyOn(events, 'logEvent');
const user = userEvent.setup();
const press = async (name: string | RegExp, role: 'button' | 'link' = 'button') =>
  user.press(await screen.findByRole(role, { name }));

const logged = () =>
  logEvent.mock.calls.flatMap(([, params]) =>
    params?.action_type === 'Click' ? `${params.screen_name} ${params.element_name}` : [],
  );

let lists = [{ id: 'list-1', name: 'Kitchen', itemCount: 1, isQuickSave: false }];

beforeEach(() => {
  logEvent.mockClear();
  lists = [
    { id: 'list-1', name: 'Kitchen', itemCount: 1, isQuickSave: false },
    { id: 'quicksave-7', name: 'Saved items', itemCount: 0, isQuickSave: true },
  ];
  server.answer(SAVED_LISTS, () => ({ savedLists: lists }));
  server.answer(DELETE_SAVED_LIST, ({ savedListId }) => {
    lists = lists.filter(({ id }) => id !== savedListId);
    return { deleteSavedList: true };
  });
});

it('deletes lists from the dashboard, though not the one that everybody has', async () => {
  await openScreen(SavedListsScreen, { user: {} });
  await press('Delete Kitchen', 'link');
  await press('Delete');
  expect(await screen.findByText('Saved items')).toBeOnTheScreen();
  expect(screen.queryByText('Kitchen')).not.toBeOnTheScreen();
  expect(screen.queryByRole('link')).not.toBeOnTheScreen();
  expect(logged()).toEqual([
    'SavedItemsDashboard DeleteListDialogue',
    'SavedItemsDashboard DeleteInDeleteListDialogue',
  ]);
});

it('gives an open list another name, and leaves it when it is deleted', async () => {
  server.answer(SAVED_LIST_ITEMS, { savedListItems: { items: [] } });
  server.answer(RENAME_SAVED_LIST, { renameSavedList: true });
  await openScreen(SavedListingsScreen, {
    route: LDNavigableRoute.SavedListings,
    params: { savedList: { savedListId: 'list-1', savedListName: 'Kitchen' } },
    user: {},
    screens: { [LDNavigableRoute.CreateSavedListModel]: CreateSavedListModalScreen },
  });
  await press('More');
  await press('Rename list');
  await user.type(await screen.findByDisplayValue('Kitchen'), ' 2');
  await press('Save');
  expect(await screen.findByRole('heading', { name: 'Kitchen 2' })).toBeOnTheScreen();

  await press('More');
  await press('Delete list');
  await press('Delete');
  expect(await screen.findByText(/^Home/)).toBeVisible();
  expect(lists).toHaveLength(1);
  expect(logged()).toEqual(
    ['More', 'Rename', 'Save', 'More', 'DeleteInMoreDialogue', 'DeleteInDeleteListDialogue'].map(
      (element) => `SavedItemsList ${element}`,
    ),
  );
});
