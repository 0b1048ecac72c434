import { useProvideFeed } from '@/domain/feed/FeedContext';
import type { FeedTile } from '@/domain/feed/tiles';
import { FeedJobRow } from '@/kit/features/jobs/FeedJobRow';
import { useScreen } from '@/kit/native/LDScreenProvider';
import { useJobsNavigation } from '@/navigation/useJobsNavigation';
import { useJobsAnalytics } from '../analytics/useJobsAnalytics';
import { type TileJob, transformJobTileToFeedJobRowProps } from './transformJobTileToFeedJobRowProps';
import { transformJobTileToJobDetailsProps } from './transformJobTileToJobDetailsProps';
import { useFeedJobRowVariant } from './useFeedJobRowVariant';

interface FeedJobProps {
  tile: FeedTile;
  job: TileJob;
  feedIndex: number;
  onClick?: (tile: FeedTile, feedIndex: number) => void;
  testId: string;
}

/** A job among the tiles of a feed, which a press opens. */
export function FeedJob({ tile, job, feedIndex, onClick, testId }: FeedJobProps) {
  const look = useFeedJobRowVariant();
  const { searchSessionId } = useProvideFeed();
  const { screenName } = useScreen();
  const { trackJobTileClick } = useJobsAnalytics();
  const { navigateToJobDetails } = useJobsNavigation();

  function open() {
    onClick?.(tile, feedIndex);
    trackJobTileClick({ tile, feedIndex, searchId: searchSessionId });
    navigateToJobDetails({
      ...transformJobTileToJobDetailsProps(job),
      searchSessionId,
      fromFeed: true,
      source: screenName,
    });
  }

  return (
    <FeedJobRow
      {...transformJobTileToFeedJobRowProps(job)}
      {...look}
      onClick={open}
      testId={`${testId}JobRow${feedIndex}`}
    />
  );
}
