import { useRoute } from '@react-navigation/native';
import { useIntl } from 'react-intl';
import { FeedProvider } from '@/domain/feed/FeedProvider';
import { LegacyFeedGrid } from '@/domain/feed/LegacyFeedGrid';
import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { ScreenContent } from '@/kit/core/screen/ScreenContent';
import { DealsFeedEmptyState } from './alerts/DealsFeedEmptyState';
import { dealFeeds } from './dealFeeds';

/** One tab of the deals: its route says which. */
export function DealFeedScreen() {
  const { name } = useRoute();
  const { formatMessage } = useIntl();
  const feed = dealFeeds[name];
  useScreenEvents(name);
  if (!feed) return null;
  return (
    <Screen name={name} edges={['left', 'right', 'bottom']}>
      <ScreenContent>
        <FeedProvider params={feed.params}>
          <LegacyFeedGrid
            disablePullToRefresh
            emptyStateOverrideComponent={<DealsFeedEmptyState title={formatMessage(feed.emptyTitle)} />}
          />
        </FeedProvider>
      </ScreenContent>
    </Screen>
  );
}
