import { FeedContentType } from '@/config/FeedContentType';
import { IMAGE_BINARY_BASE64 } from '@/config/searchParameters';
import { FeedAdditions } from '@/graphql/generated/schema';
import type { FeedPresentation } from './FeedContext';
import { defaultFeedColumnCount } from './grid/defaultFeedColumnCount';
import type { SearchParams } from './searchParams';
import { useImageSearch } from './useImageSearch';

interface PresentationSources {
  feedAdditions?: readonly FeedAdditions[] | null;
  feedContentType: FeedContentType;
  initialFeedPresentation?: FeedPresentation;
  searchParams: SearchParams;
}

export function useFeedProviderFeedPresentation({
  feedAdditions,
  feedContentType,
  initialFeedPresentation,
  searchParams,
}: PresentationSources): FeedPresentation {
  const { showPriceOnFeedTiles } = useImageSearch();
  if (initialFeedPresentation) return initialFeedPresentation;
  if (feedAdditions?.includes(FeedAdditions.DealsFeed)) return { columnCount: 2, showDetailsOnTiles: false };
  if (feedContentType === FeedContentType.Jobs) return { columnCount: 1, showDetailsOnTiles: false };
  if (feedAdditions?.includes(FeedAdditions.VehicleDetails))
    return { columnCount: 2, showDetailsOnTiles: true };
  return {
    columnCount: defaultFeedColumnCount(),
    showDetailsOnTiles: false,
    priceBadgeEnabled: showPriceOnFeedTiles && Boolean(searchParams[IMAGE_BINARY_BASE64]),
  };
}
