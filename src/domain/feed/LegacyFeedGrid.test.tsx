import { ApolloProvider } from '@apollo/client/react';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import { Provider } from 'react-redux';
import { logEvent } from '@/analytics/logEvent';
import { apolloCache } from '@/data/cache/apolloCache';
import { itemDetailPrefillListingDataVar } from '@/data/cache/prefill';
import { createClient } from '@/data/createClient';
import { answerQuery } from '@/data/testing/answerQuery';
import { installFakeServer, refusal } from '@/data/testing/fakeServer';
import { createStackNavigator } from '@/frame/createStackNavigator';
import { GetModularFeedDocument } from '@/graphql/generated/feed';
import { ToastProvider } from '@/kit/core/toast/ToastProvider';
import { LDScreenProvider } from '@/kit/native/LDScreenProvider';
import { navigationRef } from '@/navigation/navigationRef';
import { store } from '@/state/store';
import { FeedProvider } from './FeedProvider';
import { LegacyFeedGrid } from './LegacyFeedGrid';

jest.mock('@/analytics/logEvent', () => ({ logEvent: jest.fn(), logSampledEvent: jest.fn() }));

const server = installFakeServer();
const client = createClient({ openScreen: async () => {}, onForbidden: () => {} });
const Stack = createStackNavigator();

const lamp = {
  __typename: 'ModularFeedTileListing',
  tileId: '1-a',
  tileType: 'LISTING',
  listing: {
    listingId: '1-a',
    title: 'Lamp',
    price: '20',
    formattedPrice: '$20',
    locationName: 'Springfield, IL',
    flags: ['SHOW_SHIPPING_ICON'],
  },
};

const soldBike = {
  ...lamp,
  tileId: '2-b',
  listing: { listingId: '2-b', title: 'Bike', formattedPrice: '$90', flags: ['SOLD_OUT'] },
};

const answer = (looseTiles: object[], more: object = {}) =>
  answerQuery(GetModularFeedDocument, { modularFeed: { looseTiles, ...more } }, { input: {} });

const trackTile = jest.fn();

const Results = () => (
  <LDScreenProvider screenName="Search">
    <FeedProvider>
      <LegacyFeedGrid trackFeedTileInteracted={trackTile} />
    </FeedProvider>
  </LDScreenProvider>
);

const open = () =>
  render(
    <Provider store={store}>
      <IntlProvider locale="en">
        <ApolloProvider client={client}>
          <NavigationContainer ref={navigationRef}>
            <ToastProvider>
              <Stack.Navigator screenOptions={{ headerShown: false }}>
                <Stack.Screen name="Results" component={Results} />
              </Stack.Navigator>
            </ToastProvider>
          </NavigationContainer>
        </ApolloProvider>
      </IntlProvider>
    </Provider>,
  );

const press = async (name: string | RegExp) => {
  const button = await screen.findByRole('button', { name });
  await act(async () => fireEvent.press(button));
};

beforeEach(() => {
  apolloCache.reset();
  jest.clearAllMocks();
});

test('a tile tells what is sold, for how much and where, and opens it with what it knows', async () => {
  server.handlers.GetModularFeed = () =>
    answer([soldBike, lamp], { analyticsData: { searchSessionId: 's' } });
  const navigate = jest.spyOn(navigationRef, 'navigate').mockReturnValue();
  open();
  expect(await screen.findByRole('button', { name: 'Bike, $90, Sold' })).toBeTruthy();
  await press('Lamp, $20, Springfield, IL, Ships');
  expect(navigate).toHaveBeenCalledWith(
    'ItemDetail',
    expect.objectContaining({
      listingId: '1-a',
      originScreenName: 'Search',
      feedTilePosition: 1,
      searchId: 's',
    }),
  );
  expect(itemDetailPrefillListingDataVar()).toMatchObject({ title: 'Lamp' });
  expect(logEvent).toHaveBeenCalledWith(
    'tile_clicked_event',
    expect.objectContaining({ listing_id: '1-a', feed_index: 1, search_id: 's', user_type: 'consumer' }),
  );
});

test('a job among the results is reported like an item, and its click logged once', async () => {
  const job = { jobId: 'job-1', title: 'Bike mechanic' };
  const tile = { __typename: 'ModularFeedTileJob', tileId: 'job-1', tileType: 'JOB', job };
  server.handlers.GetModularFeed = () => answer([lamp, tile]);
  jest.spyOn(navigationRef, 'navigate').mockReturnValue();
  open();
  await press(/Bike mechanic/);
  expect(trackTile.mock.calls).toEqual([[1, 'job-1']]);
  expect(jest.mocked(logEvent).mock.calls.filter(([name]) => name === 'tile_clicked_event')).toHaveLength(1);
});

test('a failed feed can be tried again', async () => {
  server.handlers.GetModularFeed = () => refusal('BROKEN');
  open();
  expect(await screen.findByText('Sorry, something went wrong')).toBeTruthy();
  server.handlers.GetModularFeed = () => answer([lamp]);
  await press('Try again');
  expect(await screen.findByRole('button', { name: /Lamp/ })).toBeTruthy();
});

test.each([
  ['nothing', []],
  [
    'only what this app doesn’t draw',
    [{ __typename: 'ModularFeedTileLocalNews', tileId: 'a', tileType: 'LOCAL_NEWS' }],
  ],
])('a search that finds %s says so and reports it', async (_, tiles) => {
  server.handlers.GetModularFeed = () => answer(tiles, { analyticsData: { searchSessionId: 's' } });
  open();
  expect(await screen.findByText('No results')).toBeTruthy();
  expect(logEvent).toHaveBeenCalledWith('no_results_returned_event', {
    screen_name: 'Search',
    search_session_id: 's',
  });
});

test('a page that fails leaves the tiles and is offered again', async () => {
  server.handlers.GetModularFeed = ({ variables }) =>
    'pageCursor' in Object(variables.input) ? refusal('BROKEN') : answer([lamp], { pageCursor: '2' });
  open();
  expect(await screen.findByRole('button', { name: 'Retry' })).toBeTruthy();
  expect(screen.getByRole('button', { name: /Lamp/ })).toBeTruthy();
  server.handlers.GetModularFeed = () => answer([soldBike]);
  await press('Retry');
  expect(await screen.findByRole('button', { name: /Bike/ })).toBeTruthy();
  expect(screen.queryByRole('button', { name: 'Retry' })).toBeNull();
});

test('a feed goes on past pages that hold nothing to draw', async () => {
  const pages = [answer([], { pageCursor: '2' }), answer([], { pageCursor: '3' }), answer([lamp])];
  server.handlers.GetModularFeed = () => pages.shift() ?? refusal(500);
  open();
  expect(await screen.findByRole('button', { name: /^Lamp/ })).toBeOnTheScreen();
});
