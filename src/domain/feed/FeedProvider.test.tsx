import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { FeedContentType } from '@/config/FeedContentType';
import { apolloCache } from '@/data/cache/apolloCache';
import { createClient } from '@/data/createClient';
import { askAhead } from '@/data/links/askAhead';
import { answerQuery } from '@/data/testing/answerQuery';
import { type FakeRequest, installFakeServer, refusal } from '@/data/testing/fakeServer';
import { useFilter } from '@/domain/filters/FilterProvider';
import { GetModularFeedDocument } from '@/graphql/generated/feed';
import { setAppState } from '@/platform/device/appStateSource.web';
import { login, logout } from '@/state/slices/auth';
import { setSharedFeedFilters } from '@/state/slices/feedFilters';
import { clearSearchLocation, setSearchLocation } from '@/state/slices/search';
import { store } from '@/state/store';
import { useProvideFeed } from './FeedContext';
import { FeedProvider, type FeedProviderProps } from './FeedProvider';

const server = installFakeServer();
const client = createClient({ openScreen: async () => {}, onForbidden: () => {} });

const tile = (id: string) => ({
  __typename: 'ModularFeedTileListing',
  tileId: id,
  tileType: 'LISTING',
  listing: { listingId: id },
});

const distance = (selected: string) => ({
  __typename: 'ModularFeedSelectionListFilter',
  targetName: 'distance',
  type: 'SLIDER',
  title: 'Distance',
  options: ['10', '50'].map((value) => ({
    value,
    label: `${value} miles`,
    isDefault: value === '50',
    isSelected: value === selected,
  })),
});

const answer = (ids: string, more: object = {}) =>
  answerQuery(
    GetModularFeedDocument,
    { modularFeed: { looseTiles: [...ids].map(tile), ...more } },
    { input: {} },
  );

const paramsOf = ({ variables }: FakeRequest) => {
  const { searchParams } = variables.input as { searchParams: { key: string; value: string }[] };
  return Object.fromEntries(searchParams.map(({ key, value }) => [key, value]));
};

const cursorOf = ({ variables }: FakeRequest) => (variables.input as { pageCursor?: string }).pageCursor;

const asked = () => server.sent('GetModularFeed').map(paramsOf);

function open(initialProps: FeedProviderProps = {}) {
  let props = initialProps;
  const wrapper = ({ children }: PropsWithChildren) => (
    <Provider store={store}>
      <ApolloProvider client={client}>
        <FeedProvider {...props}>{children}</FeedProvider>
      </ApolloProvider>
    </Provider>
  );
  const { result, rerender } = renderHook(() => ({ ...useProvideFeed(), filter: useFilter() }), { wrapper });
  return {
    feed: () => result.current,
    ids: () => result.current.feedTiles.map(({ tileId }) => tileId).join(''),
    settled: () => waitFor(() => expect(result.current.loading).toBe(false)),
    change: (next: FeedProviderProps) => {
      props = next;
      rerender({});
    },
  };
}

/** Lets the test say when the next request is answered. */
function hold() {
  let finish = (_: object) => {};
  server.handlers.GetModularFeed = () => new Promise((resolve) => (finish = resolve));
  return (next: object) => act(async () => finish(next));
}

beforeEach(async () => {
  server.requests.length = 0;
  server.handlers.GetModularFeed = () => answer('ab');
  store.dispatch(clearSearchLocation());
  store.dispatch(setSharedFeedFilters({ feedContentType: FeedContentType.Default, values: {} }));
  apolloCache.reset();
});

test('what the start has asked for is there at the first drawing, and is asked for anew by a refresh', async () => {
  const searchParams = [
    { key: 'lat', value: '39.8' },
    { key: 'lon', value: '-89.6' },
  ];
  store.dispatch(setSearchLocation({ lat: 39.8, lon: -89.6 }));
  await askAhead('GetModularFeed', GetModularFeedDocument, {
    withDebugInformation: false,
    input: { searchParams },
  });
  const { feed, ids } = open();
  expect(ids()).toBe('ab');
  await act(async () => {});
  expect(asked()).toHaveLength(1);

  server.handlers.GetModularFeed = () => answer('cd');
  await act(() => feed().refetch());
  expect(ids()).toBe('cd');
  expect(asked()).toHaveLength(2);
});

test('a feed from long ago is asked for anew when the app comes back', async () => {
  const { settled, ids } = open();
  await settled();
  const comeBack = () => act(async () => (['background', 'active'] as const).forEach(setAppState));
  await comeBack();
  expect(asked()).toHaveLength(1);
  server.handlers.GetModularFeed = () => answer('cd');
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 4_000_000);
  await comeBack();
  clock.mockRestore();
  await waitFor(() => expect(ids()).toBe('cd'));
});

describe('a feed is asked with', () => {
  test('shared filters, the caller’s parameters, later changes and the place, the last of them first', async () => {
    store.dispatch(setSearchLocation({ lat: 39.8, lon: -89.6, zipcode: '62701' }));
    store.dispatch(
      setSharedFeedFilters({
        feedContentType: FeedContentType.Default,
        values: { distance: '10', delivery: 'pickup' },
      }),
    );
    const { settled, feed } = open({
      params: { q: 'bike', delivery: 'shipping', lat: '1', userSearchId: 'u' },
    });
    await settled();
    act(() => feed().updateSearchParams({ price_max: '50' }));
    await settled();
    const place = { lat: '39.8', lon: '-89.6', zipcode: '62701' };
    const first = { q: 'bike', delivery: 'shipping', distance: '10', ...place };
    expect(asked()).toEqual([first, { ...first, price_max: '50' }]);
    expect(feed().searchParams).toEqual({ ...first, price_max: '50' });
    expect(server.requests[0]?.headers['x-user-search-id']).toBe('u');
  });

  test('the place that the caller names, where it names one', async () => {
    store.dispatch(setSearchLocation({ lat: 39.8, lon: -89.6 }));
    await open({ params: { latitude: '1', longitude: '2' } }).settled();
    expect(asked()).toEqual([{ latitude: '1', longitude: '2' }]);
  });

  test('the same parameters once, however often their record is made anew', async () => {
    const { settled, change } = open({ params: { q: 'bike', cid: '5' } });
    await settled();
    change({ params: { cid: '5', q: 'bike' } });
    await settled();
    expect(asked()).toHaveLength(1);
  });

  test('a corrected keyword in place of that of a link, until the caller searches for something else', async () => {
    const { settled, change, feed } = open({ params: { query: 'bkie' } });
    await settled();
    act(() => feed().updateSearchParams({ q: 'bike' }));
    expect(feed().query).toBe('bike');
    await settled();
    change({ params: { query: 'lamp' } });
    await settled();
    expect(asked()).toEqual([{ query: 'bkie' }, { q: 'bike' }, { query: 'lamp' }]);
  });

  test('the same again for a new refresh token, which stays here', async () => {
    const { settled, change } = open({ params: { q: 'bike', refreshToken: '1' } });
    await settled();
    change({ params: { q: 'bike', refreshToken: '2' } });
    await waitFor(() => expect(asked()).toEqual([{ q: 'bike' }, { q: 'bike' }]));
  });
});

test('feeds of a kind share distance and delivery, and nothing else', async () => {
  const home = open();
  await home.settled();
  const search = open({ params: { q: 'bike', delivery: 'shipping' } });
  await search.settled();
  await waitFor(() => expect(home.feed().searchParams).toEqual({ delivery: 'shipping' }));
  act(() => search.feed().updateSearchParams({ delivery: 'pickup', distance: '10', price_max: '50' }));
  await waitFor(() => expect(home.feed().searchParams).toEqual({ delivery: 'pickup', distance: '10' }));
  act(() => home.feed().updateSearchParams({ distance: undefined }));
  await waitFor(() => expect(search.feed().searchParams).not.toHaveProperty('distance'));
  expect(search.feed().searchParams).toMatchObject({ q: 'bike', delivery: 'pickup' });
});

test('choices that keep to the usual way of delivery don’t load other feeds again', async () => {
  await open().settled();
  const search = open({ params: { q: 'bike' } });
  await search.settled();
  act(() => search.feed().updateSearchParams({ delivery: 'pickup_shipping', sort: 'newest' }));
  await search.settled();
  expect(asked()).toEqual([{}, { q: 'bike' }, { q: 'bike', sort: 'newest' }]);
});

describe('pages', () => {
  const pages: Record<string, object> = {
    first: answer('ab', { pageCursor: '2', analyticsData: { searchSessionId: 's' } }),
    '2': answer('bc', { pageCursor: '3' }),
    '3': answer('d'),
  };
  beforeEach(() => {
    server.handlers.GetModularFeed = (request) => pages[cursorOf(request) ?? 'first'] ?? refusal('GONE');
  });

  test('join without repeating a tile, one at a time, up to the end', async () => {
    const { settled, feed, ids } = open();
    expect(feed().isEndOfFeedReached).toBe(false);
    await settled();
    await act(() => Promise.all([feed().loadMore(), feed().loadMore()]));
    expect([ids(), feed().isEndOfFeedReached, feed().searchSessionId]).toEqual(['abc', false, 's']);
    await act(() => feed().loadMore());
    await act(() => feed().loadMore());
    expect([ids(), feed().isEndOfFeedReached]).toEqual(['abcd', true]);
    expect(server.sent('GetModularFeed').map(cursorOf)).toEqual([undefined, '2', '3']);
  });

  test('that fail neither end the feed nor take its tiles, and can be asked for again', async () => {
    const { settled, feed, ids } = open();
    await settled();
    const { GetModularFeed } = server.handlers;
    server.handlers.GetModularFeed = () => refusal('BUSY');
    await act(() => expect(feed().loadMore()).rejects.toThrow());
    expect([feed().feedError !== undefined, feed().isEndOfFeedReached]).toEqual([true, false]);
    expect(ids()).toBe('ab');
    if (GetModularFeed) server.handlers.GetModularFeed = GetModularFeed;
    await act(() => feed().loadMore());
    expect([ids(), feed().feedError]).toEqual(['abc', undefined]);
  });

  test('stay while the feed is refreshed', async () => {
    const { settled, feed, ids } = open();
    await settled();
    await act(() => feed().loadMore());
    const finish = hold();
    act(() => void feed().refetch());
    await waitFor(() => expect(feed().refreshing).toBe(true));
    expect(ids()).toBe('abc');
    await finish(answer('xy'));
    await waitFor(() => expect(ids()).toBe('xy'));
  });

  test('follow on a refreshed list as well, also on one that reads as before', async () => {
    const { settled, feed, ids } = open();
    await settled();
    await act(() => feed().loadMore());
    const { GetModularFeed } = server.handlers;
    const finish = hold();
    act(() => void feed().refetch());
    await waitFor(() => expect(feed().refreshing).toBe(true));
    await finish(pages.first ?? {});
    expect(ids()).toBe('ab');
    if (GetModularFeed) server.handlers.GetModularFeed = GetModularFeed;
    await act(() => feed().loadMore());
    expect([ids(), feed().isEndOfFeedReached]).toEqual(['abc', false]);
    pages.other = answer('xy', { pageCursor: '3' });
    server.handlers.GetModularFeed = (request) => pages[cursorOf(request) ?? 'other'] ?? refusal('GONE');
    await act(() => feed().refetch());
    await act(() => feed().loadMore());
    expect([ids(), feed().isEndOfFeedReached]).toEqual(['xyd', true]);
  });

  test('are loaded anew for whoever has signed in, and stay meanwhile', async () => {
    const { settled, feed, ids } = open({ refetchOnSessionChange: true });
    await settled();
    await act(() => feed().loadMore());
    const { GetModularFeed } = server.handlers;
    const finish = hold();
    act(() => void store.dispatch(login({ jwtToken: 'jwt', refreshToken: 'r', djangoToken: 'd' })));
    await waitFor(() => expect(feed().refreshing).toBe(true));
    expect(ids()).toBe('abc');
    server.handlers.GetModularFeed = () => answer('z', { pageCursor: '8' });
    await finish(answer('xy', { pageCursor: '7' }));
    await waitFor(() => expect(ids()).toBe('xyz'));
    expect(server.sent('GetModularFeed').at(-1)?.variables.input).toMatchObject({ pageCursor: '7' });

    server.handlers.GetModularFeed = () => answer('d');
    await act(() => feed().loadMore());
    expect([ids(), feed().isEndOfFeedReached]).toEqual(['xyzd', true]);
    act(() => void store.dispatch(logout()));
    if (GetModularFeed) server.handlers.GetModularFeed = GetModularFeed;
  });

  test('follow on the list of another place and of another search', async () => {
    const { settled, feed, ids } = open();
    await settled();
    await act(() => feed().loadMore());
    for (const change of [
      () => void store.dispatch(setSearchLocation({ lat: 1, lon: 2 })),
      () => feed().updateSearchParams({ q: 'bike' }),
    ]) {
      act(change);
      await waitFor(() => expect([ids(), feed().loading]).toEqual(['ab', false]));
      await act(() => feed().loadMore());
      expect(ids()).toBe('abc');
    }
    expect(paramsOf(server.requests.at(-1) as FakeRequest)).toMatchObject({ q: 'bike', lat: '1' });
  });

  test('of the old list are not added to the refreshed one', async () => {
    const { settled, feed, ids } = open();
    await settled();
    let finishPage = (_: object) => {};
    const { GetModularFeed } = server.handlers;
    server.handlers.GetModularFeed = (request) =>
      cursorOf(request)
        ? new Promise((resolve) => (finishPage = resolve))
        : answer('xy', { pageCursor: '9' });
    let page = Promise.resolve<unknown>(undefined);
    act(() => {
      page = feed().loadMore();
    });
    await waitFor(() => expect(server.requests.some(cursorOf)).toBe(true));
    await act(() => feed().refetch());
    expect(ids()).toBe('xy');
    await act(async () => {
      finishPage(answer('c'));
      await page;
    });
    expect(ids()).toBe('xy');
    if (GetModularFeed) server.handlers.GetModularFeed = GetModularFeed;
  });
});

describe('while the next answer is on its way', () => {
  const filters = [distance('50')];

  test('a refresh keeps the tiles, also when it fails', async () => {
    const { settled, feed, ids } = open();
    await settled();
    const finish = hold();
    act(
      () =>
        void feed()
          .refetch()
          .catch(() => undefined),
    );
    await waitFor(() => expect(feed().refreshing).toBe(true));
    expect([ids(), feed().initialLoad]).toEqual(['ab', false]);
    await finish(refusal('BUSY'));
    await waitFor(() => expect(feed().feedError).toBeDefined());
    expect([ids(), feed().refreshing]).toEqual(['ab', false]);
  });

  test('another search starts without tiles, but with the filters that were there', async () => {
    server.handlers.GetModularFeed = () => answer('ab', { filters });
    const { settled, feed, ids } = open();
    await settled();
    const finish = hold();
    act(() => feed().updateSearchParams({ q: 'bike' }));
    await waitFor(() => expect(feed().initialLoad).toBe(true));
    expect([ids(), feed().filters.map(({ id }) => id)]).toEqual(['', ['distance']]);
    await finish(answer('c'));
    await waitFor(() => expect(ids()).toBe('c'));
  });

  test('an earlier choice that is answered late doesn’t take the place of the later one', async () => {
    const { settled, feed, ids } = open();
    await settled();
    const finishEarlier = hold();
    act(() => feed().updateSearchParams({ sort: 'dearest' }));
    await waitFor(() => expect(asked()).toHaveLength(2));
    server.handlers.GetModularFeed = () => answer('z');
    act(() => feed().updateSearchParams({ sort: 'cheapest' }));
    await waitFor(() => expect(ids()).toBe('z'));
    await finishEarlier(answer('c'));
    expect([ids(), feed().searchParams]).toEqual(['z', { sort: 'cheapest' }]);
  });

  test('another place keeps the tiles', async () => {
    const { settled, feed, ids } = open();
    await settled();
    const finish = hold();
    act(() => void store.dispatch(setSearchLocation({ lat: 1, lon: 2 })));
    await waitFor(() => expect(feed().refreshing).toBe(true));
    expect([ids(), feed().initialLoad]).toEqual(['ab', false]);
    await finish(answer('c'));
    await waitFor(() => expect(ids()).toBe('c'));
  });

  test('another place that couldn’t be loaded leaves no tiles of the last one', async () => {
    const { settled, feed, ids } = open();
    await settled();
    server.handlers.GetModularFeed = () => refusal('BUSY');
    act(() => void store.dispatch(setSearchLocation({ lat: 1, lon: 2 })));
    await waitFor(() => expect(feed().feedError).toBeDefined());
    expect(ids()).toBe('');
    const finish = hold();
    act(() => void feed().refetch());
    await waitFor(() => expect(feed().loading).toBe(true));
    expect(ids()).toBe('');
    await finish(answer('c'));
    await waitFor(() => expect(ids()).toBe('c'));
  });
});

test('a feed that waits is neither loading nor at its end', () => {
  const { feed } = open({ query: { options: { skip: true } }, params: { q: 'bike' } });
  expect(feed()).toMatchObject({ loading: false, isEndOfFeedReached: false, searchParams: { q: 'bike' } });
  expect(server.requests).toEqual([]);
});

test('the filters around the feed follow its answers, and the distance never counts as set', async () => {
  const price = {
    __typename: 'ModularFeedNumericRangeFilter',
    targetName: 'price',
    title: 'Price',
    lowerBound: { targetName: 'price_min', value: null },
    upperBound: { targetName: 'price_max', value: null },
  };
  server.handlers.GetModularFeed = (request) =>
    answer('a', {
      filters: [
        distance('10'),
        { ...price, upperBound: { targetName: 'price_max', value: paramsOf(request).price_max ?? null } },
      ],
    });
  const { settled, feed } = open();
  await settled();
  expect(feed().filter.nonDefaultFiltersAreApplied).toBe(false);
  act(() => feed().updateSearchParams({ price_max: '50' }));
  await waitFor(() => expect(feed().filter.nonDefaultFiltersAreApplied).toBe(true));
  expect(feed().filter.selectedFilters).toContainEqual({ id: 'price', values: ['50'] });
});

describe('what the answer says of the search', () => {
  test.each([
    ['a jobs discipline', { QUERY_SOURCE: 'jobs', JOB_DISCIPLINE: '80' }, {}, 'Gig', 1],
    ['no job of that id', { vertical: 'JOBS', JOB_DISCIPLINE: '5' }, {}, undefined, 1],
    ['cars', {}, { feedAdditions: ['VEHICLE_DETAILS'] }, undefined, 2],
    ['deals', {}, { feedAdditions: ['DEALS_FEED'] }, undefined, 2],
    ['all else', {}, {}, undefined, 3],
  ])('%s', async (_, params, more, categoryName, columnCount) => {
    server.handlers.GetModularFeed = () => answer('a', more);
    const { settled, feed } = open({ params });
    await settled();
    expect(feed().categoryInfo?.categoryName).toBe(categoryName);
    expect(feed().feedPresentation.columnCount).toBe(columnCount);
  });
});
