import type { FeedTile } from '@/domain/feed/tiles';
import { Box } from '@/kit/core/Box';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { JobsMultiSelectPromptRow, JobsSearchPromptRow } from '../prompts/JobsPromptRows';
import {
  isModularFeedTileJobsMicroProfileMultiSelect,
  isModularFeedTileJobsMicroProfileSearch,
} from '../prompts/microProfileTiles';
import { FeedJob } from './FeedJob';

interface JobsFeedListItemProps {
  item: FeedTile;
  /** The row's place in the feed. */
  index: number;
  /** Hears of a pressed job before it opens. */
  onClick?: (tile: FeedTile, feedIndex: number) => void;
  testId?: string;
}

/** A row of a feed of jobs: a job, or a question to who looks for one. */
export function JobsFeedListItem({ testId = 'JobsFeedListItem', ...props }: JobsFeedListItemProps) {
  const styles = useStyles();
  return (
    <Box cx={styles.root}>
      <Row {...props} testId={testId} />
    </Box>
  );
}

function Row({ item, index, onClick, testId }: JobsFeedListItemProps & { testId: string }) {
  // Rows are recycled: the answers to one question must not become those to the next.
  if (isModularFeedTileJobsMicroProfileMultiSelect(item))
    return <JobsMultiSelectPromptRow key={item.microProfileId} tile={item} index={index} />;
  if (isModularFeedTileJobsMicroProfileSearch(item))
    return <JobsSearchPromptRow key={item.microProfileId} tile={item} index={index} />;
  if ('job' in item && item.job)
    return <FeedJob tile={item} job={item.job} feedIndex={index} onClick={onClick} testId={testId} />;
  return null;
}

const useStyles = makeStyles(({ spacing }) => ({ root: { paddingHorizontal: spacing(2) } }));
