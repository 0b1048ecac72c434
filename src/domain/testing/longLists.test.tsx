import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { apolloCache } from '@/data/cache/apolloCache';
import { useProvideFeed } from '@/domain/feed/FeedContext';
import { FeedProvider } from '@/domain/feed/FeedProvider';
import { LegacyFeedGrid } from '@/domain/feed/LegacyFeedGrid';
import { useSharedList } from '@/frame/useSharedList';
import { GetModularFeedDocument } from '@/graphql/generated/feed';
import {
  FetchMyListingsDataDocument,
  type FetchMyListingsDataQueryVariables,
} from '@/graphql/generated/my-listings';
import { ModularFeedTileType } from '@/graphql/generated/schema';
import { ErrorState } from '@/kit/core/error/ErrorState';
import { FastList } from '@/kit/core/list/FastList';
import { navigationRef } from '@/navigation/navigationRef';
import { logout } from '@/state/slices/auth';
import { setSearchLocation } from '@/state/slices/search';
import { store } from '@/state/store';
import { openScreen, server, signIn } from './openScreen';

jest.useFakeTimers();

const COUNT = 45;
const PAGE = 20;
const ids = Array.from({ length: COUNT }, (_, index) => `thing-${index + 1}`);

/** What is on the screen under test. */
let shown: readonly string[];
let refresh: () => unknown;

function Listings() {
  const variables: FetchMyListingsDataQueryVariables = { filters: [] };
  const { data, ...list } = useSharedList(FetchMyListingsDataDocument, {
    variables,
    nextPage: ({ myListingsData }) =>
      myListingsData?.nextPageCursor ? { nextPageCursor: myListingsData.nextPageCursor } : undefined,
  });
  const rows = data?.myListingsData?.listings ?? [];
  shown = rows.map(({ listingId }) => listingId);
  refresh = list.refresh;
  return (
    <FastList
      testId="List"
      data={rows}
      keyExtractor={({ listingId }) => listingId}
      renderItem={({ item }) => <Text>{item.listingId}</Text>}
      hasMoreItems={list.hasNextPage}
      onEndReached={list.loadMore}
      refreshing={list.isRefreshing}
      onRefresh={list.refresh}
      ListEmptyComponent={
        list.error ? (
          <ErrorState
            error={list.error}
            actions={[{ label: 'Retry', isRetry: true, onPress: list.refresh }]}
          />
        ) : undefined
      }
    />
  );
}

function Tiles() {
  const { feedTiles, refetch } = useProvideFeed();
  shown = feedTiles.map(({ tileId }) => tileId);
  refresh = () => refetch().catch(() => undefined);
  return <LegacyFeedGrid testId="List" />;
}

const Feed = () => (
  <FeedProvider refetchOnSessionChange>
    <Tiles />
  </FeedProvider>
);

/** The same numbers in each run, so that an order that fails can be played again. */
function createRandom(seed: number) {
  let state = seed;
  return (limit: number) => {
    state = (state * 48_271) % 2_147_483_647;
    return state % limit;
  };
}

const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

const goTo = (screenName: string) => {
  act(() => navigationRef.navigate(screenName));
};

const createTile = (id: string) => ({
  __typename: 'ModularFeedTileListing' as const,
  tileId: id,
  tileType: ModularFeedTileType.Listing,
  listing: { listingId: id },
});

const pressRetry = () => {
  const retry = screen.queryByRole('button', { name: /^(Retry|Try again)$/ });
  if (retry) fireEvent.press(retry);
};

const toEnd = () => {
  const list = screen.queryByTestId('List');
  const height = COUNT * 200;
  if (list) {
    fireEvent.scroll(list, {
      nativeEvent: {
        contentOffset: { x: 0, y: height },
        contentSize: { width: 390, height },
        layoutMeasurement: { width: 390, height: 844 },
      },
    });
  }
};

const lists = { 'a list that others change': Listings, 'a feed': Feed };
const orders = Object.keys(lists).flatMap((name) =>
  Array.from({ length: 60 }, (_, index) => [name, index + 1] as const),
);

test.each(orders)('%s ends with its last row in each order of events: number %i', async (name, order) => {
  const random = createRandom(order * 7919);
  let isSound = true;
  async function answer<Data>(cursor: unknown, describe: (page: string[], next: string | null) => Data) {
    await new Promise((resolve) => setTimeout(resolve, random(8) * 100));
    if (!isSound) throw new TypeError('Network request failed');
    const start = ids.indexOf(String(cursor)) + 1;
    const page = ids.slice(start, start + PAGE);
    return describe(page, start + PAGE < COUNT ? (page.at(-1) ?? null) : null);
  }
  server.answer(FetchMyListingsDataDocument, ({ nextPageCursor }) =>
    answer(nextPageCursor, (page, next) => ({
      myListingsData: { nextPageCursor: next, listings: page.map((id) => ({ id, listingId: id })) },
    })),
  );
  server.answer(GetModularFeedDocument, ({ input }) =>
    answer(input.pageCursor, (page, next) => ({
      modularFeed: { pageCursor: next, looseTiles: page.map(createTile) },
    })),
  );
  const steps: Record<string, () => unknown> = {
    'scrolls to the end': toEnd,
    'presses Retry': pressRetry,
    refreshes: () => act(async () => void refresh()),
    'loses the line': () => {
      isSound = false;
    },
    'has it back': () => {
      isSound = true;
    },
    'chooses another place': () => {
      act(() => void store.dispatch(setSearchLocation({ lat: 30 + random(9), lon: -89.6 })));
    },
    'goes elsewhere': () => goTo('Elsewhere'),
    'comes back': () => goTo('Screen'),
    'logs in again': async () => {
      goTo('Elsewhere');
      await act(async () => {
        store.dispatch(logout());
        await apolloCache.reset();
        signIn();
      });
      goTo('Screen');
    },
  };
  const names = Object.keys(steps);
  const played: string[] = [];
  await openScreen(lists[name as keyof typeof lists], { user: {}, leadsTo: ['Elsewhere'] });
  for (let step = 0; step < 12; step += 1) {
    const next = names[random(names.length)] ?? '';
    const time = random(12) * 100;
    played.push(`${next}, ${time} ms`);
    await steps[next]?.();
    await wait(time);
  }

  isSound = true;
  goTo('Screen');
  await wait(60_000);
  for (let page = 0; page < 3; page += 1) {
    toEnd();
    await wait(2_000);
    pressRetry();
    await wait(2_000);
  }
  expect([played, shown]).toEqual([played, ids]);
});
