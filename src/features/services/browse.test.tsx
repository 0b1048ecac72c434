import { act, screen, userEvent } from '@testing-library/react-native';
import { logBrazeEvent } from '@/analytics/braze';
import { logEvent } from '@/analytics/logEvent';
import type { Known } from '@/data/testing/fakeServer';
import { openScreen, routerIsFree, server } from '@/domain/testing/openScreen';
import {
  GetServiceListingsDocument,
  GetSuggestedServiceSearchTermsDocument,
} from '@/graphql/generated/services';
import { navigationRef } from '@/navigation/navigationRef';
import { MessagesRoute } from '@/navigation/routes/messages';
import { ServicesRoute } from '@/navigation/routes/services';
import { clearSearchLocation, setSearchLocation } from '@/state/slices/search';
import { store } from '@/state/store';
import { ServiceReviewsScreen } from './detail/reviews/ServiceReviewsScreen';
import { ServiceDetailScreen } from './detail/ServiceDetailScreen';
import { ServicesFeedScreen } from './feed/ServicesFeedScreen';
import { EmbeddedServicesCategoriesScreen } from './home/EmbeddedServicesCategoriesScreen';
import { ServiceSource } from './ServiceSource';
import type { Service } from './tile/Service';

jest.mock('@/analytics/logEvent', () => ({ logEvent: jest.fn(), logSampledEvent: jest.fn() }));
jest.mock('@/analytics/braze', () => ({ logBrazeEvent: jest.fn() }));

const press = async (name: string | RegExp) =>
  userEvent.setup().press(await screen.findByRole('button', { name }));

const eventsOf = (log: typeof logEvent | typeof logBrazeEvent, name: string) =>
  jest.mocked(log).mock.calls.flatMap(([event, params]) => (event === name ? [params] : []));

const review = (author: string) => ({
  author,
  rating: 4,
  text: `${author} says so`,
  createdDate: '2025-01-05T23:30:00Z',
});

const service: Known<Omit<Service, '__typename'>> = {
  id: '7',
  businessName: 'Rosa’s Homes',
  numReviews: 5,
  rating: { value: 4.8, formatted: '4.8', label: 'Excellent' },
  pills: ['One', 'Two', 'Three'].map((label) => ({ key: label, label })),
  isTopPro: true,
  licenseVerified: true,
  responseTimeHours: 0.02,
  featuredReview: 'Clean!',
  quote: { startingCost: 32, label: 'Starting at $32/hour' },
  serviceReviews: ['Ann', 'Bob', 'Cem', 'Dee', 'Eve'].map(review),
  reviewsSource: 'google',
  ownerId: 55,
};

beforeEach(() => {
  jest.clearAllMocks();
  store.dispatch(clearSearchLocation());
});

it('asks for a place first, then leads from a trade to its providers', async () => {
  const navigate: jest.SpyInstance = jest.spyOn(navigationRef, 'navigate').mockReturnValue();
  const cleaning = { id: '101', name: 'house_cleaning', displayName: 'House cleaning' };
  server.answer(GetSuggestedServiceSearchTermsDocument, {
    suggestedServiceSearchTerms: { suggestions: [cleaning] },
  });
  await openScreen(EmbeddedServicesCategoriesScreen);
  expect(screen.getByText('Where are you searching?')).toBeOnTheScreen();
  act(() => void store.dispatch(setSearchLocation({ lat: 39.8, lon: -89.6, zipcode: '62704' })));

  await press('House cleaning');
  expect(server.sent('GetSuggestedServiceSearchTerms').map(({ variables }) => variables.input)).toEqual([
    { zipcode: '' },
    { zipcode: '62704' },
  ]);
  expect(navigate.mock.lastCall?.[1].params).toMatchObject({
    screen: ServicesRoute.ServicesSearchFeed,
    params: { q: 'House cleaning', category: cleaning },
  });
  expect(eventsOf(logBrazeEvent, 'services_category_click')).toMatchObject([
    { service_category: 'house_cleaning' },
  ]);
  navigate.mockRestore();
});

it('shows providers with what speaks for them, and opens one', async () => {
  server.answer(GetServiceListingsDocument, {
    modularFeed: {
      looseTiles: [
        {
          __typename: 'ModularFeedTileInHouseService',
          tileId: '7',
          tileType: 'IN_HOUSE_SERVICE',
          inHouseService: service,
        },
      ],
    },
  });
  const category = { id: '101', name: 'house_cleaning' };
  await openScreen(ServicesFeedScreen, {
    params: { q: 'House cleaning', category, userSearchId: 'u1' },
    leadsTo: [ServicesRoute.ServiceDetail],
  });
  const [row] = await screen.findAllByRole('button', { name: 'Rosa’s Homes' });
  expect(server.sent('GetServiceListings')[0]?.variables.input).toMatchObject({
    searchParams: expect.arrayContaining([
      { key: 'cid', value: '101' },
      { key: 'q', value: 'House cleaning' },
      { key: 'service_category', value: 'house_cleaning' },
    ]),
  });
  for (const text of ['One', 'Two', 'Excellent 4.8', 'Top pro', '“Clean!”']) {
    expect(screen.getByText(text)).toBeOnTheScreen();
  }
  expect(screen.getByText(/Responds in about/)).toHaveTextContent('Responds in about 1 minute');
  expect(screen.queryByText('Three')).not.toBeOnTheScreen();

  if (row) await userEvent.setup().press(row);
  expect(await screen.findByText(/^ServiceDetail .*"source":"inHouse"/)).toBeOnTheScreen();
  expect(eventsOf(logEvent, 'services_ui_event').at(-1)).toMatchObject({
    action_type: 'Click',
    bottom_tag: 'Top Pro,License Verified',
    price: '32',
    provider: 'inHouse',
    service_category: 'house_cleaning',
    user_search_id: 'u1',
  });
});

it('says so when nobody offers what is searched for', async () => {
  server.answer(GetServiceListingsDocument, { modularFeed: { looseTiles: [] } });
  await openScreen(ServicesFeedScreen, { params: { q: 'Piano tuning' } });
  expect(await screen.findByText('No results')).toBeOnTheScreen();
  expect(screen.getByText('Try checking for typos or use a more generic term')).toBeOnTheScreen();
});

const openService = (source: ServiceSource, userId = 7) =>
  openScreen(ServiceDetailScreen, {
    route: ServicesRoute.ServiceDetail,
    params: { service, source },
    user: { id: userId },
    leadsTo: [MessagesRoute.Discussion],
    screens: { [ServicesRoute.ServiceReviews]: ServiceReviewsScreen },
  });

it('leads to a chat with somebody of the town, and to all of their reviews', async () => {
  await openService(ServiceSource.InHouse);
  expect(screen.queryByText(/third-party portal/)).not.toBeOnTheScreen();
  expect(screen.queryByText('Dee')).not.toBeOnTheScreen();
  await userEvent.setup().press(screen.getByText('See more'));
  expect(await screen.findByText('“Eve says so”')).toBeOnTheScreen();
  // Their day where it was written, not here.
  expect(screen.getAllByText('Jan 5, 2025').length).toBeGreaterThan(0);
  await press('Back');

  await press('Get a quote');
  expect(await screen.findByText(/Discussion .*"otherUserId":"55"/)).toHaveTextContent(
    /"associatedIdType":"services"/,
  );
});

it('doesn’t invite owners to hire themselves', async () => {
  await openService(ServiceSource.InHouse, 55);
  expect(screen.queryByRole('button', { name: 'Get a quote' })).not.toBeOnTheScreen();
});

it('opens the page of the partner over the service, until it is closed', async () => {
  await openService(ServiceSource.Thumbtack);
  expect(screen.getByText('Tapping “Get a quote” will take you to a third-party portal.')).toBeOnTheScreen();
  await press('Get a quote');
  expect(await screen.findByText('Powered by Thumbtack')).toBeOnTheScreen();
  await press('Close');
  expect(screen.queryByText('Powered by Thumbtack')).not.toBeOnTheScreen();

  await press('Get a quote');
  await routerIsFree();
  act(() => navigationRef.goBack());
  expect(screen.queryByText('Powered by Thumbtack')).not.toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Get a quote' })).toBeOnTheScreen();
  expect(eventsOf(logBrazeEvent, 'services_open_click')).toMatchObject([
    { provider: 'thumbtack', title: 'Rosa’s Homes' },
    { provider: 'thumbtack', title: 'Rosa’s Homes' },
  ]);
});
