import { MINIMUM_PRIOR_ELEMENTS_TO_SHOW_SEARCH_ALERT_FOOTER } from '@/domain/alerts/searchAlertConstants';
import { useProvideFeed } from '../FeedContext';
import { SearchAlertEmptyState } from './SearchAlertEmptyState';
import { SearchAlertFeedTile } from './SearchAlertFeedTile';

/** The alert of a search: large where nothing else was found, and not at all after a few results. */
export function SearchAlertCell({ feedIndex }: { feedIndex: number }) {
  const { feedTiles } = useProvideFeed();
  if (feedTiles.length === 1) return <SearchAlertEmptyState testId="SearchAlertEmptyState" />;
  if (feedIndex <= MINIMUM_PRIOR_ELEMENTS_TO_SHOW_SEARCH_ALERT_FOOTER) return null;
  return <SearchAlertFeedTile testId="SearchAlertFeedTile" />;
}
