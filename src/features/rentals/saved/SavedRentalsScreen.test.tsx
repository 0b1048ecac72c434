import { act, screen, userEvent } from '@testing-library/react-native';
import { refusal } from '@/data/testing/fakeServer';
import { openScreen, server } from '@/domain/testing/openScreen';
import { ErrorDialogScreen } from '@/frame/dialogs/ErrorDialogScreen';
import { GetSavedRentalsDocument, RemoveSavedRentalDocument } from '@/graphql/generated/rentals';
import { navigationRef } from '@/navigation/navigationRef';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { RentalsRoute } from '@/navigation/routes/rentals';
import { SavedRentalsScreen } from './SavedRentalsScreen';

const user = userEvent.setup();

const home = (id: string) => ({ id, name: id, rent: 900, property: { id: 'court' }, available: true });

const open = () =>
  openScreen(SavedRentalsScreen, {
    route: RentalsRoute.SavedRentals,
    user: {},
    leadsTo: [RentalsRoute.RentalDetail],
    screens: { [LDNavigableRoute.ErrorDialog]: ErrorDialogScreen },
  });

const reachEnd = () => act(async () => screen.getByTestId('SavedRentalsScreenList').props.onEndReached());

test('grows page by page; a page that fails can be asked for again', async () => {
  server.answer(GetSavedRentalsDocument, { savedRentals: { rentals: [home('1A')], pageCursor: 'next' } });
  await open();
  server.answer(GetSavedRentalsDocument, () => refusal(500));
  await reachEnd();
  expect(await screen.findByText('Error fetching latest rentals')).toBeOnTheScreen();
  expect(screen.getByText('Unit 1A')).toBeOnTheScreen();

  server.answer(GetSavedRentalsDocument, ({ input }) => ({
    savedRentals: input
      ? { rentals: [home('2B')], pageCursor: null }
      : { rentals: [home('1A')], pageCursor: 'next' },
  }));
  // One at the end of the list, one in the toast.
  for (const retry of screen.getAllByText('Retry')) await user.press(retry);
  await reachEnd();
  expect(await screen.findByText('Unit 2B')).toBeOnTheScreen();
  expect(screen.getByText('Unit 1A')).toBeOnTheScreen();
});

test('a first load that fails can be tried again', async () => {
  server.answer(GetSavedRentalsDocument, () => refusal(500));
  await open();
  let answer = () => {};
  const answered = new Promise<void>((resolve) => {
    answer = resolve;
  });
  server.answer(GetSavedRentalsDocument, { savedRentals: { rentals: [home('1A')], pageCursor: null } });
  const { GetSavedRentals } = server.handlers;
  server.handlers.GetSavedRentals = (request) => answered.then(() => GetSavedRentals?.(request) ?? {});
  await user.press(await screen.findByRole('button', { name: 'Retry' }));
  expect(screen.getByTestId('SavedRentalsScreenLoader')).toBeOnTheScreen();
  expect(screen.queryByText('No saved rentals')).not.toBeOnTheScreen();
  answer();
  expect(await screen.findByText('Unit 1A')).toBeOnTheScreen();
});

test('a home is deleted once that is confirmed, and comes back if the server refuses', async () => {
  server.answer(GetSavedRentalsDocument, { savedRentals: { rentals: [home('1A')], pageCursor: null } });
  server.answer(RemoveSavedRentalDocument, { removeSavedRental: { success: false } });
  await open();
  const remove = async (answer: string) => {
    await user.press(screen.getByText('Delete'));
    await user.press(await screen.findByText(answer));
  };
  await remove('Cancel');
  expect(server.sent('removeSavedRental')).toEqual([]);
  await remove('Confirm');
  expect(await screen.findByText(/went wrong/)).toBeOnTheScreen();
  act(() => navigationRef.goBack());
  expect(screen.getByText('Unit 1A')).toBeOnTheScreen();

  server.answer(RemoveSavedRentalDocument, { removeSavedRental: { success: true } });
  await remove('Confirm');
  expect(await screen.findByText('No saved rentals')).toBeOnTheScreen();
});
