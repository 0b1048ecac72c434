import { Box } from '@/kit/core/Box';
import { Divider } from '@/kit/core/Divider';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { FEED_BANNER_ROW_HEIGHT } from './grid/sizes';

interface FeedBannerProps {
  title?: string | null;
  /** The banner's place in the feed; a line parts it from what stands before it. */
  index: number;
  testId?: string;
}

/** A heading between the tiles of a vertical's feed. */
export function FeedBanner({ title, index, testId = 'FeedBanner' }: FeedBannerProps) {
  const styles = useStyles();
  if (!title) return null;
  return (
    <Box cx={styles.root}>
      {index > 0 && <Divider cx={styles.divider} testId={`${testId}Divider`} />}
      <Text component="h2" variant="primaryBody1" noWrap testId={testId}>
        {title}
      </Text>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { minHeight: FEED_BANNER_ROW_HEIGHT, justifyContent: 'center', paddingHorizontal: spacing(1) },
  divider: { marginVertical: spacing(1.5) },
}));
