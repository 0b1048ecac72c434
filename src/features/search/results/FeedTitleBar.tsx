import { useIntl } from 'react-intl';
import { useProvideFeed } from '@/domain/feed/FeedContext';
import { feedHeaderMessages as messages } from '@/domain/feed/header/feedHeader.messages';
import { RefreshFeedButton } from '@/domain/feed/header/RefreshFeedButton';
import { isJobsFeedContentType } from '@/domain/feed/searchParams';
import { Box } from '@/kit/core/Box';
import { BAR_TEXT_GROWTH } from '@/kit/core/screen/barTextGrowth';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';

/** Title above a feed, which says what the feed is. */
export function FeedTitleBar({ testId }: { testId?: string }) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { query, categoryInfo, searchParams, feedContentType } = useProvideFeed();
  const all = isJobsFeedContentType(feedContentType) ? messages.allJobs : messages.allItems;
  // The name of a category comes after its items on a slow line: those aren't "All items".
  const unnamed = searchParams.cid ? '' : formatMessage(all);
  return (
    <Box cx={styles.root} testId={testId}>
      <Text variant="h5" component="h1" noWrap maxFontSizeMultiplier={BAR_TEXT_GROWTH} cx={styles.title}>
        {query ? formatMessage(messages.resultsFor, { query }) : categoryInfo?.categoryName || unnamed}
      </Text>
      <RefreshFeedButton />
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spacing(2),
    backgroundColor: palette.background.default,
  },
  title: { flexShrink: 1 },
}));
