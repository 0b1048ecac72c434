import { screen, userEvent } from '@testing-library/react-native';
import { refusal } from '@/data/testing/fakeServer';
import { openScreen, server } from '@/domain/testing/openScreen';
import { GetModularFeedDocument } from '@/graphql/generated/feed';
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
