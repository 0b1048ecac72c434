import { useIntl } from 'react-intl';
import { useProvideFeed } from '@/domain/feed/FeedContext';
import { useRefreshFeed } from '@/domain/feed/useRefreshFeed';
import { Box } from '@/kit/core/Box';
import { RefreshButton } from '@/kit/core/list/RefreshButton';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { landingMessages as messages } from './landing.messages';

export const FOR_SALE_HEADER_HEIGHT = 48;

/** Names the feed below it. */
export function LandingPageForSaleHeader({ testId }: { testId?: string }) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { refreshing } = useProvideFeed();
  const refresh = useRefreshFeed();
  return (
    <Box cx={styles.root} testId={testId}>
      <Text variant="h5" component="h1" noWrap>
        {formatMessage(messages.forSale)}
      </Text>
      <Box cx={styles.action}>
        <RefreshButton refreshing={refreshing} onRefresh={refresh} />
      </Box>
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  root: {
    height: FOR_SALE_HEADER_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spacing(2),
    backgroundColor: palette.background.default,
  },
  /** The button's text, not its larger touch area, ends at the gutter. */
  action: { marginRight: -spacing(1.5) },
}));
