import { fireEvent, screen, userEvent } from '@testing-library/react-native';
import { refusal } from '@/data/testing/fakeServer';
import { openScreen, routerIsFree, server } from '@/domain/testing/openScreen';
import { GetFollowedSellerListingsDocument } from '@/graphql/generated/followed-sellers';
import { ModularFeedTileType } from '@/graphql/generated/schema';
import { ItemDetailRoute } from '@/navigation/routes/itemDetail';
import { FeedRoute } from '@/navigation/routes/search';
import { FollowedSellersSearchScreen } from './FollowedSellersSearchScreen';

const user = userEvent.setup();

const open = () =>
  openScreen(FollowedSellersSearchScreen, {
    route: FeedRoute.FollowedSellers,
    user: {},
    leadsTo: [ItemDetailRoute.ItemDetail],
  });

const tile = (id: number) => ({
  __typename: 'ModularFeedTileListing' as const,
  tileId: String(id),
  tileType: ModularFeedTileType.Listing,
  listing: { listingId: `${id}-a`, title: `Lamp ${id}` },
});

test('recovers from a failure, and opens one item however often it is tapped', async () => {
  server.answer(GetFollowedSellerListingsDocument, () => refusal(404));
  await open();
  await user.press(await screen.findByTestId('sellers-i-follow-screen.ErrorState.Button'));
  server.answer(GetFollowedSellerListingsDocument, {
    followedSellerListings: { feedItems: [tile(1), tile(2)], nextPageCursor: null },
  });
  await user.press(await screen.findByTestId('sellers-i-follow-screen.ErrorState.Button'));
  const lamp = await screen.findByRole('button', { name: /Lamp 1/ });
  const other = screen.getByRole('button', { name: /Lamp 2/ });
  fireEvent.press(lamp);
  fireEvent.press(other);
  expect(await screen.findByText(/^ItemDetail .*"1-a"/)).toBeOnTheScreen();
  expect(screen.queryByText(/^ItemDetail .*"2-a"/)).not.toBeOnTheScreen();
  const visits = server.requests.flatMap(({ operationName, headers }) =>
    operationName === 'GetFollowedSellerListings' ? headers['x-user-search-id'] : [],
  );
  expect(new Set(visits).size).toBe(1);
});

test('leads back when nobody sells anything', async () => {
  server.answer(GetFollowedSellerListingsDocument, {
    followedSellerListings: { feedItems: [], nextPageCursor: null },
  });
  await open();
  await routerIsFree();
  await user.press(await screen.findByRole('button', { name: 'Go back' }));
  expect(await screen.findByText(/^Home/)).toBeOnTheScreen();
});
