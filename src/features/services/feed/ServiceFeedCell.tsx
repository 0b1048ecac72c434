import type { FeedGridCellProps } from '@/domain/feed/FeedGrid';
import { useRouteParams } from '@/navigation/useRouteParams';
import { useServicesNavigation } from '@/navigation/useServicesNavigation';
import { useServicesAnalytics } from '../analytics/useServicesAnalytics';
import { getServiceEventData } from '../tile/getServiceEventData';
import { ServiceFeedListItem } from '../tile/ServiceFeedListItem';
import type { ServicesFeedParams } from './ServicesFeedParams';
import { getServiceFromTile } from './serviceTile';

/** A provider among the results of a search. */
export function ServiceFeedCell({ tile, feedIndex, onClick }: FeedGridCellProps) {
  const { userSearchId, category } = useRouteParams<ServicesFeedParams>();
  const { navigateToServiceDetail } = useServicesNavigation();
  const { trackServicesTileClick } = useServicesAnalytics();
  const found = getServiceFromTile(tile);
  if (!found) return null;

  function open() {
    onClick();
    navigateToServiceDetail({ ...found, userSearchId, serviceCategory: category });
    if (found)
      trackServicesTileClick(
        getServiceEventData({
          ...found,
          index: feedIndex,
          serviceCategory: category?.name ?? undefined,
          userSearchId,
        }),
      );
  }

  return <ServiceFeedListItem item={found.service} onClick={open} />;
}
