import { Box } from '@/kit/core/Box';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDText } from '@/kit/native/LDText';
import { FEED_BANNER_ROW_HEIGHT } from './sizes';

/** A heading between the tiles of a feed. */
export function LDFeedBanner({ title }: { title?: string | null }) {
  const styles = useStyles();
  if (!title) return null;
  return (
    <Box cx={styles.root} testId="feed-banner">
      <LDText textType="primaryBody1" numberOfLines={1}>
        {title}
      </LDText>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: {
    height: FEED_BANNER_ROW_HEIGHT,
    marginHorizontal: spacing(1),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
}));
