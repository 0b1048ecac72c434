import { useIntl } from 'react-intl';
import { FeedContentType } from '@/config/FeedContentType';
import { useSearchPerformedAnalytics } from '@/domain/search/analytics/useSearchPerformedAnalytics';
import { useItemFeedNavigation } from '@/domain/search/useItemFeedNavigation';
import { Button } from '@/kit/core/Button';
import { EmptyState } from '@/kit/core/EmptyState';
import { SearchOutlined } from '@/kit/core/icons/SearchOutlined';
import { useScreen } from '@/kit/native/LDScreenProvider';
import { randomUUID } from '@/platform/device/random';
import { feedsMessages as messages } from './feeds.messages';
import type { SourceListing } from './SourceListing';

interface SimilarItemsFeedEmptyStateProps extends Pick<SourceListing, 'categoryId' | 'title'> {
  testId: string;
}

/** Notice that no item is similar, with a way to a broader search. */
export function SimilarItemsFeedEmptyState({
  categoryId,
  title = '',
  testId,
}: SimilarItemsFeedEmptyStateProps) {
  const { formatMessage } = useIntl();
  const { screenName } = useScreen();
  const { trackSimilarItemsExploreMore } = useSearchPerformedAnalytics(screenName, FeedContentType.Default);
  const { navigateToItemsSearchFeed } = useItemFeedNavigation();

  function exploreMore() {
    const userSearchId = randomUUID();
    trackSimilarItemsExploreMore(categoryId ?? '', title, userSearchId);
    navigateToItemsSearchFeed(userSearchId, categoryId ? { cid: categoryId } : { q: title });
  }

  return (
    <EmptyState
      testId={testId}
      icon={<SearchOutlined fontSize="large" />}
      title={formatMessage(messages.emptyTitle)}
      description={formatMessage(messages.emptyDescription)}
      actions={
        <Button size="small" variant="primary" onClick={exploreMore} testId={`${testId}.ExploreMoreButton`}>
          {formatMessage(messages.exploreMore)}
        </Button>
      }
    />
  );
}
