import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { refusal } from '@/data/testing/fakeServer';
import { openScreen, server } from '@/domain/testing/openScreen';
import { FetchPublicProfileInventoryListingsDocument } from '@/graphql/generated/profile';
import { ItemDetailRoute } from '@/navigation/routes/itemDetail';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { PublicProfileAutosDealerInventoryScreen } from './PublicProfileAutosDealerInventoryScreen';

const cars = ['Red pickup', 'Red coupe', 'Blue van'];

beforeEach(() =>
  server.answer(FetchPublicProfileInventoryListingsDocument, ({ filters }) => {
    const query = [filters].flat().find((one) => one?.key === 'query')?.value ?? '';
    const found = cars.filter((title) => title.includes(query));
    return {
      userListings: { listings: found.map((title) => ({ listingId: title, title, price: '9000' })) },
    };
  }),
);

const open = (isSubPrimeDealer = false) =>
  openScreen(PublicProfileAutosDealerInventoryScreen, {
    route: LDNavigableRoute.PublicProfileAutosDealerInventory,
    params: { userId: 108, title: 'Capitol Motors', isSubPrimeDealer },
    leadsTo: [ItemDetailRoute.ItemDetail],
  });

const tile = (title: string) => screen.findByRole('button', { name: new RegExp(title) });
const field = () => screen.findByTestId('InventorySearchBoxInput');

it('searches what a dealer sells once the search key is pressed, and shows everything again', async () => {
  await open();
  expect(await tile('Blue van')).toBeVisible();
  await userEvent.type(await field(), 'Red');
  expect(server.sent('FetchPublicProfileInventoryListings')).toHaveLength(1);
  await userEvent.type(await field(), '', { submitEditing: true });
  await waitFor(() => expect(screen.queryByRole('button', { name: /Blue van/ })).not.toBeOnTheScreen());
  await userEvent.press(screen.getByTestId('InventorySearchBoxClear'));
  expect(await tile('Blue van')).toBeVisible();
});

it('keeps to itself what a dealer tells on the phone only', async () => {
  await open(true);
  expect(await screen.findAllByText('Call for price')).toHaveLength(cars.length);
});

it('loads again after a failure', async () => {
  const { FetchPublicProfileInventoryListings } = server.handlers;
  server.handlers.FetchPublicProfileInventoryListings = () => refusal(500);
  await open();
  const retry = await screen.findByTestId(/ActionButton0$/);
  Object.assign(server.handlers, { FetchPublicProfileInventoryListings });
  await userEvent.press(retry);
  expect(await tile('Blue van')).toBeVisible();
});
