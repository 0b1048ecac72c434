import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { refusal } from '@/data/testing/fakeServer';
import { openScreen, server } from '@/domain/testing/openScreen';
import {
  ADD_LISTING_TO_SAVED_LIST,
  CREATE_SAVED_LIST,
  DELETE_LISTING_FROM_SAVED_LIST,
  SAVED_LISTS_WITH_LISTING_ID_STATUS,
} from '@/graphql/generated/saved-lists';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { CreateSavedListScreen } from './CreateSavedListScreen';
import { ListingSavedListsModalScreen } from './ListingSavedListsModalScreen';

const listingId = 'clock-1001';
const savedLists = ['Saved items', 'Kitchen'].map((name, index) => ({ id: `list-${index}`, name }));

/** What the server holds. */
let held: Set<string>;
/** Ends the request that is under way. */
let answer: () => void;

beforeEach(() => {
  held = new Set();
  server.answer(SAVED_LISTS_WITH_LISTING_ID_STATUS, () => ({
    savedListsWithListingIdStatus: savedLists.map((savedList) => ({
      savedList,
      itemSaved: held.has(savedList.id),
    })),
  }));
  const slowly = () => new Promise<void>((resolve) => (answer = resolve));
  server.answer(ADD_LISTING_TO_SAVED_LIST, async ({ savedListId }) => {
    await slowly();
    held.add(savedListId);
    return { addListingToSavedList: true };
  });
  server.answer(DELETE_LISTING_FROM_SAVED_LIST, async ({ savedListId }) => {
    await slowly();
    held.delete(savedListId);
    return { deleteListingFromSavedList: true };
  });
});

const open = () =>
  openScreen(ListingSavedListsModalScreen, {
    route: LDNavigableRoute.ListingSavedListsModel,
    params: { listingId },
    user: {},
    leadsTo: [LDNavigableRoute.ErrorDialog],
    screens: { [LDNavigableRoute.CreateSavedListScreen]: CreateSavedListScreen },
  });

const kitchen = () => screen.getByRole('checkbox', { name: 'Kitchen' });
const sentCount = () =>
  server.sent('addListingToSavedList').length + server.sent('deleteListingFromSavedList').length;

test.each([
  [20, false],
  [21, true],
])('ends as the last of %i quick taps left it', async (taps, isSaved) => {
  await open();
  await screen.findByRole('checkbox', { name: 'Kitchen' });
  for (let tap = 1; tap <= taps; tap++) {
    fireEvent.press(kitchen());
    if (tap % 2) expect(kitchen()).toBeChecked();
    else expect(kitchen()).not.toBeChecked();
  }
  expect(sentCount()).toBe(1);
  await act(async () => answer());
  if (!isSaved) await act(async () => answer());
  await waitFor(() => expect(held.has('list-1')).toBe(isSaved));
  expect(sentCount()).toBeLessThanOrEqual(2);
  if (isSaved) expect(kitchen()).toBeChecked();
  else expect(kitchen()).not.toBeChecked();
});

test('takes a refused choice back, and says why', async () => {
  server.answer(ADD_LISTING_TO_SAVED_LIST, () => refusal(403, 'This list is full'));
  await open();
  await userEvent.setup().press(await screen.findByRole('checkbox', { name: 'Kitchen' }));
  expect(await screen.findByText(/^\/error.*This list is full/i)).toBeOnTheScreen();
  expect(held.size).toBe(0);
});

test('shows a new list as soon as its form is gone', async () => {
  const user = userEvent.setup();
  await open();
  // The dialog of an earlier test may still hold the router, which would drop the press.
  await act(() => new Promise<void>((resolve) => LDNavigation.performWhenAvailable(resolve)));
  await user.press(await screen.findByRole('button', { name: 'Create new list' }));
  await user.type(await screen.findByLabelText('List name'), 'Garden');
  const answered = new Promise<void>((resolve) => (answer = resolve));
  server.answer(CREATE_SAVED_LIST, { createSavedList: true });
  server.answer(SAVED_LISTS_WITH_LISTING_ID_STATUS, async () => {
    await answered;
    const lists = [...savedLists, { id: 'list-2', name: 'Garden' }];
    return { savedListsWithListingIdStatus: lists.map((savedList) => ({ savedList, itemSaved: false })) };
  });
  await user.press(screen.getByRole('button', { name: 'Save' }));
  await waitFor(() => expect(server.sent('savedListsWithListingIdStatus').length).toBeGreaterThan(1));
  expect(screen.getByLabelText('List name')).toBeOnTheScreen();
  await act(async () => answer());
  expect(await screen.findByRole('checkbox', { name: 'Garden' })).toBeOnTheScreen();
});
