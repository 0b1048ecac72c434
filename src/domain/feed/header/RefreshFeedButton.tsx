import { Box } from '@/kit/core/Box';
import { RefreshButton } from '@/kit/core/list/RefreshButton';
import { useTheme } from '@/kit/core/theme/useTheme';
import { useProvideFeed } from '../FeedContext';
import { useRefreshFeed } from '../useRefreshFeed';

/** Refresh button at the end of a header. Its text, not its larger touch area, reaches the gutter. */
export function RefreshFeedButton() {
  const { spacing } = useTheme();
  const { refreshing } = useProvideFeed();
  const refresh = useRefreshFeed();
  return (
    <Box cx={{ marginRight: -spacing(1.5) }}>
      <RefreshButton refreshing={refreshing} onRefresh={refresh} />
    </Box>
  );
}
