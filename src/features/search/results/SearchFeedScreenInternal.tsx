import { useEffect, useEffectEvent, useRef } from 'react';
import { usePerformanceView } from '@/analytics/performance/PerformanceView';
import { useIsJobsScrollAwayNavigation } from '@/config/experiments/jobs';
import { useExperiment } from '@/config/experiments/useExperiment';
import { useSearchFeedInteractions } from '@/domain/feed/analytics/useSearchFeedInteractions';
import { FeedContentContainer } from '@/domain/feed/FeedContentContainer';
import { useProvideFeed } from '@/domain/feed/FeedContext';
import { FeedHeader } from '@/domain/feed/header/FeedHeader';
import { FeedStickyHeader } from '@/domain/feed/header/FeedStickyHeader';
import { LegacyFeedGrid } from '@/domain/feed/LegacyFeedGrid';
import { isJobsFeedContentType } from '@/domain/feed/searchParams';
import type { FeedGridHandle } from '@/domain/feed/useFeedList';
import { useEnforceUnsupportedShippingLocations } from '@/domain/feed/useShippingSupportedDeliveryMethodFilter';
import { useToggleBottomTabBar } from '@/frame/bottom-tab/useToggleBottomTabBar';
import { RefreshPlaceContext } from '@/kit/core/list/RefreshPlaceContext';
import { ScrollAwayContainer } from '@/kit/core/screen/ScrollAwayContainer';
import { ScrollAwayElement } from '@/kit/core/screen/ScrollAwayElement';
import { useScrollAwayContext } from '@/kit/core/screen/ScrollAwayProvider';
import { AnchoredBannerAd } from './ads/AnchoredBannerAd';
import { SearchHouseAd } from './ads/SearchHouseAd';
import { SearchAlertFab } from './alert/SearchAlertFab';
import { DeliveryFlagsSelector } from './DeliveryFlagsSelector';
import { FeedTitleBar } from './FeedTitleBar';
import { ForcedCategoryBar } from './ForcedCategoryBar';
import { SearchSuggestionLink } from './SearchSuggestionLink';
import { useAnnounceResults } from './useAnnounceResults';
import { useSearchFeedScreenFeedHeaderProps } from './useSearchFeedScreenFeedHeaderProps';

export function SearchFeedScreenInternal({ testId }: { testId: string }) {
  const grid = useRef<FeedGridHandle>(null);
  const { loading, searchParams, feedContentType } = useProvideFeed();
  const { expandHeader } = useScrollAwayContext();
  const headerProps = useSearchFeedScreenFeedHeaderProps({ testId });
  const interactions = useSearchFeedInteractions();
  const isJobsFeed = isJobsFeedContentType(feedContentType);
  const { isJobsHIBPinnedEnabled, isFullScrollEnabled } = useIsJobsScrollAwayNavigation(isJobsFeed);
  const areFiltersSticky = !isJobsFeed || !(isJobsHIBPinnedEnabled || isFullScrollEnabled);
  const hasTabs = useExperiment('explore_-_tabs_on_search_results_v2').get('Tabs on Search results');
  usePerformanceView({ interactive: !loading });
  useToggleBottomTabBar();
  useEnforceUnsupportedShippingLocations();
  useAnnounceResults();

  const showFromTop = useEffectEvent(() => {
    expandHeader();
    grid.current?.scrollToTop(false);
  });
  const search = JSON.stringify(searchParams);
  useEffect(() => showFromTop(), [search]);

  return (
    <FeedContentContainer testId={testId}>
      <ScrollAwayContainer>
        <ScrollAwayElement>
          <FeedHeader {...headerProps} />
          <FeedTitleBar testId={`${testId}.TitleBar`} />
          <SearchSuggestionLink testId={`${testId}.SearchSuggestion`} />
          <ForcedCategoryBar testId={`${testId}.ForcedCategory`} />
          {hasTabs && <SearchHouseAd />}
        </ScrollAwayElement>
        <ScrollAwayElement sticky={areFiltersSticky}>
          {!hasTabs && <SearchHouseAd />}
          <FeedStickyHeader testId={`${testId}.StickyHeader`} />
          <DeliveryFlagsSelector testId={`${testId}.DeliveryFlags`} />
          <AnchoredBannerAd testId={`${testId}.AnchoredBannerAd`} />
        </ScrollAwayElement>
      </ScrollAwayContainer>
      <RefreshPlaceContext value="header">
        <LegacyFeedGrid {...interactions} gridRef={grid} testId={`${testId}.grid`} />
      </RefreshPlaceContext>
      <SearchAlertFab testId={`${testId}.SearchAlertFab`} />
    </FeedContentContainer>
  );
}
