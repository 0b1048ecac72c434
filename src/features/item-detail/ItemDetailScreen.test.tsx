import { ApolloProvider } from '@apollo/client/react';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import { ScrollView, Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import * as events from '@/analytics/logEvent';
import { forceExperiments } from '@/config/experiments/experimentClient';
import { apolloCache } from '@/data/cache/apolloCache';
import { createClient } from '@/data/createClient';
import { installFakeServer, refusal } from '@/data/testing/fakeServer';
import { type ItemDetailOpening, useItemDetailNavigation } from '@/domain/listing/useItemDetailNavigation';
import { AuthUserProvider } from '@/domain/session/AuthUserProvider';
import { createListing } from '@/domain/testing/createListing';
import { createStackNavigator } from '@/frame/createStackNavigator';
import type { ListingDetailFragment } from '@/graphql/generated/listing-detail';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { LDNavigation } from '@/navigation/LDNavigation';
import { navigationRef } from '@/navigation/navigationRef';
import { OpenURL } from '@/navigation/OpenURL';
import { readRouteParams } from '@/navigation/readRouteParams';
import { ItemDetailRoute } from '@/navigation/routes/itemDetail';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { MessagesRoute } from '@/navigation/routes/messages';
import { browserTab } from '@/platform/other-apps/browserTab';
import * as shareSheet from '@/platform/other-apps/share';
import { login, logout } from '@/state/slices/auth';
import { store } from '@/state/store';
import { ItemDetailScreen } from './ItemDetailScreen';

let mockSectionHeight = 200;

// A list without a size draws nothing.
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => {
  const box = (width: number, height: number) => () => ({ x: 0, y: 0, width, height });
  return {
    ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
    measureParentSize: box(390, 844),
    measureFirstChildLayout: box(390, 0),
    measureItemLayout: () => box(390, mockSectionHeight)(),
  };
});

const mockShowSheet = jest.fn();
jest.mock('@/frame/useActionSheet', () => ({ useActionSheet: () => ({ show: mockShowSheet }) }));

const Stack = createStackNavigator();
const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

const Page = ({ route }: { route: { name: string; params?: object } }) => (
  <Text>{`${route.name} ${JSON.stringify(readRouteParams(route.params))}`}</Text>
);

let navigateToItemDetail: ReturnType<typeof useItemDetailNavigation>['navigateToItemDetail'];

function Home() {
  ({ navigateToItemDetail } = useItemDetailNavigation());
  return null;
}

const tile = { listingId: 'mantel-clock-1001', title: 'Mantel clock', price: '85', formattedPrice: '$85' };

let server: ReturnType<typeof installFakeServer>;
let answerItem: (listing: ListingDetailFragment | null) => void;

function holdItem() {
  const answer = server.hold('GetItemDetailDataByListingId');
  answerItem = (listing) => answer({ data: { listing } });
}

async function start() {
  const client = createClient({ openScreen: async () => {}, onForbidden: () => {} });
  render(
    <Provider store={store}>
      <ApolloProvider client={client}>
        <IntlProvider locale="en">
          <SafeAreaProvider initialMetrics={metrics}>
            <AuthUserProvider>
              <NavigationContainer ref={navigationRef}>
                <Stack.Navigator>
                  <Stack.Screen name="Home" component={Home} />
                  <Stack.Screen name={ItemDetailRoute.ItemDetail} component={ItemDetailScreen} />
                  <Stack.Screen name={MessagesRoute.Discussion} component={Page} />
                  <Stack.Screen name={LDNavigableRoute.AuthStack} component={Page} />
                </Stack.Navigator>
              </NavigationContainer>
            </AuthUserProvider>
          </SafeAreaProvider>
        </IntlProvider>
      </ApolloProvider>
    </Provider>,
  );
  await act(async () => {});
}

const open = (params: ItemDetailOpening) => act(async () => navigateToItemDetail(params));

beforeEach(async () => {
  mockSectionHeight = 200;
  store.dispatch(logout());
  await apolloCache.reset();
  server = installFakeServer();
  holdItem();
  server.handlers.ItemViewed = () => ({ data: { itemViewed: true } });
  await start();
});

test('shows at once what the tile knew, then the rest, and leads to the seller', async () => {
  await open({ listingId: tile.listingId, prefillListingTile: tile });
  expect(screen.getByRole('heading', { name: 'Mantel clock' })).toBeOnTheScreen();
  expect(screen.getByText('$85')).toBeOnTheScreen();
  expect(screen.getByRole('progressbar', { name: 'Loading' })).toBeOnTheScreen();
  // Were it to come later, "Share" would make room for it under somebody's finger.
  expect(screen.getByRole('button', { name: 'Save to favorites' })).toBeOnTheScreen();

  answerItem(createListing());
  expect(await screen.findByText('Olivia Reed')).toBeOnTheScreen();
  expect(screen.getByText('Chimes on the hour.')).toBeOnTheScreen();
  expect(server.sent('ItemViewed')).toHaveLength(1);
  await userEvent.setup().press(screen.getByRole('button', { name: 'Ask' }));
  expect(screen.getByText('Discussion {"listingId":"mantel-clock-1001"}')).toBeOnTheScreen();
});

test('shows nothing of another item', async () => {
  await open({ listingId: tile.listingId, prefillListingTile: tile });
  // A link brings no knowledge of its own, and that of the last tile is still there.
  for (const listingId of ['sofa-1108', 'piano-1046']) {
    await act(async () => navigationRef.navigate(ItemDetailRoute.ItemDetail, { listingId }));
    expect(screen.queryByText('Mantel clock')).toBeNull();
    expect(screen.getByRole('progressbar', { name: 'Loading' })).toBeOnTheScreen();
  }
});

test('keeps the page while a sign-in asks for the item anew', async () => {
  await open({ listingId: tile.listingId });
  answerItem(createListing());
  await screen.findByText('Olivia Reed');
  await act(async () => {
    store.dispatch(login({ jwtToken: 'jwt', refreshToken: 'refresh', djangoToken: 'django' }));
  });
  expect(server.sent('GetItemDetailDataByListingId')).toHaveLength(2);
  expect(screen.getByText('Olivia Reed')).toBeOnTheScreen();
  answerItem(createListing({ isOwnItem: true }));
  const manage = await screen.findByRole('button', { name: 'Manage this item' });
  expect(server.sent('ItemViewed')).toHaveLength(1);
  const navigate = jest.spyOn(LDNavigation, 'navigateToRoute').mockResolvedValue();
  await userEvent.setup().press(manage);
  expect(navigate).toHaveBeenCalledWith(LDNavigableRoute.SellingItemDashboard, {
    listingId: tile.listingId,
    allowRating: true,
  });
});

test('loads again when told to, and only what can be loaded', async () => {
  server.handlers.GetItemDetailDataByListingId = () => refusal(403, 'Not now');
  await open({ listingId: tile.listingId, prefillListingTile: tile });
  const retry = await screen.findByRole('button', { name: 'Retry' });
  expect(screen.queryByRole('button', { name: 'Ask' })).toBeNull();

  holdItem();
  await userEvent.setup().press(retry);
  answerItem(createListing());
  expect(await screen.findByText('Olivia Reed')).toBeOnTheScreen();

  server.handlers.GetItemDetailDataByListingId = () => refusal(404, 'No such item');
  await open({ listingId: 'lost-1' });
  expect(await screen.findByText('Item removed')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Retry' })).toBeNull();
});

test('shares an item as soon as its name is known', async () => {
  const openSheet = jest.spyOn(shareSheet, 'openShareSheet').mockResolvedValue({ success: true });
  await open({ listingId: tile.listingId, prefillListingTile: tile });
  await userEvent.setup().press(screen.getByRole('button', { name: 'Share' }));
  const text = 'Check out this item on Lindora. /item/detail/mantel-clock-1001/';
  expect(openSheet).toHaveBeenCalledWith(expect.objectContaining({ title: 'Mantel clock', text }));
});

test('calls a seller who takes calls, by a number that is asked for once', async () => {
  const dial = jest.spyOn(OpenURL, 'openDialerForNumer').mockResolvedValue();
  const createProxyNumber = { __typename: 'ProxyNumber', proxyNumber: '4475550105', expirationTime: null };
  server.handlers.CreateProxyNumber = () => ({ data: { createProxyNumber } });
  const call = () => userEvent.setup().press(screen.getByRole('button', { name: 'Call for quick info' }));
  await open({ listingId: tile.listingId });
  answerItem(createListing({ seller: { clickToCallEnabled: true } }));
  await screen.findByText('Olivia Reed');

  await call();
  expect(screen.getByText(new RegExp(LDNavigableRoute.AuthStack))).toBeOnTheScreen();
  await act(async () => navigationRef.goBack());
  await act(async () => {
    store.dispatch(login({ jwtToken: 'jwt', refreshToken: 'refresh', djangoToken: 'django' }));
  });

  await call();
  await call();
  expect(server.sent('CreateProxyNumber')).toHaveLength(1);
  expect(mockShowSheet.mock.calls.map(([{ options }]) => options)).toEqual(
    Array(2).fill(['Call (447) 555-0105', 'Cancel']),
  );
  const [, choose] = mockShowSheet.mock.lastCall;
  choose(1);
  expect(dial).not.toHaveBeenCalled();
  choose(0);
  expect(dial.mock.calls).toEqual([['4475550105']]);
});

test('tells that an item is gone, and offers nothing', async () => {
  const presentError = jest.spyOn(LDCommonNavs, 'presentError').mockImplementation();
  const message = 'This item has been removed from the Lindora marketplace.';
  await open({ listingId: tile.listingId });
  answerItem(createListing({ isRemoved: true }));
  expect(await screen.findByText(message)).toBeOnTheScreen();
  expect(presentError.mock.calls).toEqual([[{ ldException: { title: 'Item removed', message } }]]);
  expect(screen.queryByRole('button', { name: 'Ask' })).toBeNull();
  expect(screen.queryByRole('img', { name: 'Photo 1 of 2' })).toBeNull();
});

const moreTile = (number: number) => ({
  __typename: 'ModularFeedTileListing',
  tileId: `lamp-${number}`,
  tileType: 'LISTING',
  moduleId: null,
  moduleRank: null,
  moduleType: null,
  listing: {
    __typename: 'ModularFeedListing',
    listingId: `lamp-${number}`,
    title: `Lamp ${number}`,
    price: '20',
    formattedPrice: '$20',
    formattedOriginalPrice: null,
    priceDropPercentage: null,
    conditionText: null,
    flags: [],
    image: null,
    isFirmPrice: null,
    locationName: null,
    vehicleMiles: null,
  },
});

test('offers what else the seller has, page by page, also after a page that failed', async () => {
  const banner = {
    __typename: 'ModularFeedTileBanner',
    tileId: 'more',
    tileType: 'BANNER',
    title: 'More from Olivia',
  };
  const answerPage = (looseTiles: object[], pageCursor: string | null) => () => ({
    data: {
      itemDetailMoreItems: { __typename: 'ItemDetailMoreItemsResponse', looseTiles, pageCursor },
    },
  });
  const scrollTo = (y: number) =>
    act(async () => {
      const nativeEvent = { contentOffset: { x: 0, y }, contentSize: { width: 390, height: 9000 } };
      fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), { nativeEvent });
    });
  const pages = () => server.sent('GetItemUpsellListData').map(({ variables }) => variables.input);
  const input = { listingId: 'mantel-clock-1001', ownerId: '105', pageSize: 50 };
  mockSectionHeight = 500;
  server.handlers.GetItemUpsellListData = answerPage([banner, moreTile(1), moreTile(2), moreTile(3)], '1');
  await open({ listingId: tile.listingId });
  answerItem(createListing());
  await screen.findByText('Olivia Reed');
  expect(pages()).toEqual([]);

  await scrollTo(2000);
  expect(pages()).toEqual([input]);
  server.handlers.GetItemUpsellListData = () => refusal(403);
  await scrollTo(4000);
  expect(await screen.findByRole('heading', { name: 'More from Olivia' })).toBeOnTheScreen();
  // Whoever stays at the end isn't asked for: a page that failed waits until they come back to it.
  await scrollTo(4010);
  expect(pages()).toEqual([input, { ...input, pageCursor: '1' }]);
  server.handlers.GetItemUpsellListData = answerPage([moreTile(4)], null);
  await scrollTo(0);
  await scrollTo(4000);
  expect(pages()).toHaveLength(3);
  expect(await screen.findByRole('button', { name: /Lamp 4/ })).toBeOnTheScreen();

  await userEvent.setup().press(screen.getByRole('button', { name: /Lamp 1/ }));
  expect(screen.getByRole('heading', { name: 'Lamp 1' })).toBeOnTheScreen();
});

test('tells buyers of a private car about the verified checkout, and leads to its page', async () => {
  const log = jest.spyOn(events, 'logEvent');
  const openTab = jest.spyOn(browserTab, 'open').mockResolvedValue();
  const notice = () => screen.queryByRole('heading', { name: 'Verified Checkout Available' });
  await act(async () => forceExperiments({ autos_verified_checkout: { enabled: true } }));
  await open({ listingId: tile.listingId });
  answerItem(createListing({ isAutosPost: true }));
  await screen.findByText('Chimes on the hour.');
  expect(notice()).toBeOnTheScreen();
  await userEvent.setup().press(screen.getByRole('link', { name: 'Learn more' }));
  expect(log).toHaveBeenCalledWith('autos_verified_checkout_ui_event', {
    screen_name: 'ItemDetail',
    element_name: 'CaramelLearnMore',
    element_type: 'Link',
    action_type: 'Click',
  });
  expect(openTab).toHaveBeenCalledWith(
    expect.stringMatching(/\/autos\/verified-checkout$/),
    expect.anything(),
  );

  await act(async () => forceExperiments({}));
  expect(notice()).not.toBeOnTheScreen();
});
