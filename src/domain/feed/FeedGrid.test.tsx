import { screen, userEvent } from '@testing-library/react-native';
import { refusal } from '@/data/testing/fakeServer';
import { openScreen, server } from '@/domain/testing/openScreen';
import { GetModularFeedDocument } from '@/graphql/generated/feed';
import { ModularFeedTileType } from '@/graphql/generated/schema';
import { Text } from '@/kit/core/Text';
import { FeedGrid } from './FeedGrid';
import { FeedProvider } from './FeedProvider';

const Feed = () => (
  <FeedProvider>
    <FeedGrid cells={{}} />
  </FeedProvider>
);

test('a vertical’s feed that failed is no feed without results, and can be asked for again', async () => {
  server.answer(GetModularFeedDocument, () => refusal(403));
  await openScreen(Feed);
  const retry = await screen.findByRole('button', { name: 'Try again' });
  expect(screen.queryByText('No results')).not.toBeOnTheScreen();
  server.answer(GetModularFeedDocument, { modularFeed: { looseTiles: [] } });
  await userEvent.press(retry);
  expect(await screen.findByText('No results')).toBeOnTheScreen();
});

test('a feed whose first page holds nothing to draw goes on to the next', async () => {
  const news = { __typename: 'ModularFeedTileLocalNews' as const, tileType: ModularFeedTileType.LocalNews };
  server.answer(GetModularFeedDocument, ({ input }) => ({
    modularFeed: input.pageCursor
      ? { looseTiles: [{ ...news, tileId: 'a' }], pageCursor: null }
      : { looseTiles: [], pageCursor: '2' },
  }));
  await openScreen(() => (
    <FeedProvider>
      <FeedGrid cells={{ [ModularFeedTileType.LocalNews]: ({ tile }) => <Text>{tile.tileId}</Text> }} />
    </FeedProvider>
  ));
  expect(await screen.findByText('a')).toBeOnTheScreen();
});
