import { screen, waitFor } from '@testing-library/react-native';
import { openScreen, server } from '@/domain/testing/openScreen';
import { GetModularFeedDocument } from '@/graphql/generated/feed';
import { recordedCalls } from '@/platform/services/recorder';
import { JobsSearchFeedScreen } from './JobsSearchFeedScreen';

const job = (tileId: string) => ({
  __typename: 'ModularFeedTileJob' as const,
  tileId,
  tileType: 'JOB' as const,
  job: { jobId: tileId, title: 'Cook' },
});

test('jobs without a keyword stand under a title of their own, and are counted for those who can’t see them', async () => {
  server.answer(GetModularFeedDocument, {
    modularFeed: {
      looseTiles: [job('1'), job('2')],
      analyticsData: { searchSessionId: 's' },
    },
  });
  await openScreen(JobsSearchFeedScreen);
  expect(await screen.findByRole('heading', { name: 'All jobs' })).toBeOnTheScreen();
  await waitFor(() =>
    expect(recordedCalls('screenReader').map(({ details }) => details)).toContainEqual(
      expect.objectContaining({ text: '2 results' }),
    ),
  );
});
