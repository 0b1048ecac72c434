import { useIntl } from 'react-intl';
import { EmptyStateWrapper } from '@/domain/feed/EmptyStateWrapper';
import { FeedGrid, type FeedGridCells } from '@/domain/feed/FeedGrid';
import type { FeedTile } from '@/domain/feed/tiles';
import { ModularFeedTileType } from '@/graphql/generated/schema';
import { SearchOutlined } from '@/kit/core/icons/SearchOutlined';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useServicesAnalytics } from '../analytics/useServicesAnalytics';
import { getServiceEventData } from '../tile/getServiceEventData';
import { feedMessages as messages } from './feed.messages';
import { ServiceFeedCell } from './ServiceFeedCell';
import { ServicesFeedLoader } from './ServicesFeedLoader';
import type { ServicesFeedParams } from './ServicesFeedParams';
import { getServiceFromTile } from './serviceTile';

const cells: FeedGridCells = {
  [ModularFeedTileType.ThumbtackService]: ServiceFeedCell,
  [ModularFeedTileType.InHouseService]: ServiceFeedCell,
};

/** The providers that a search has found. */
export function ServicesFeedContent({ testId }: { testId: string }) {
  const { formatMessage } = useIntl();
  const { userSearchId, category } = useRouteParams<ServicesFeedParams>();
  const { trackServicesTileImpression } = useServicesAnalytics();

  function trackSeen(tile: FeedTile, index: number) {
    const found = getServiceFromTile(tile);
    if (!found) return;
    const serviceCategory = category?.name ?? undefined;
    trackServicesTileImpression(getServiceEventData({ ...found, index, serviceCategory, userSearchId }));
  }

  return (
    <FeedGrid
      cells={cells}
      loadingState={<ServicesFeedLoader testId={`${testId}.Loader`} />}
      emptyState={
        <EmptyStateWrapper
          icon={<SearchOutlined fontSize="large" />}
          description={formatMessage(messages.noResultsSecondary)}
        />
      }
      onTileSeen={trackSeen}
      testId={testId}
    />
  );
}
