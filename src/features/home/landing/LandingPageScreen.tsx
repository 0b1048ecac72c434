import { useRoute } from '@react-navigation/native';
import { type RefObject, useRef } from 'react';
import { useWindowDimensions } from 'react-native';
import type { FeedHandle } from '@/domain/feed/FeedProvider';
import { usePremiumBannerHeight } from '@/domain/premium/PremiumBanner';
import type { HomeTabScreenEntry } from '@/domain/search/verticals/useHomeTabScreens';
import { useToggleBottomTabBar } from '@/frame/bottom-tab/useToggleBottomTabBar';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { RefreshPlaceContext } from '@/kit/core/list/RefreshPlaceContext';
import { ScrollAwayContainer } from '@/kit/core/screen/ScrollAwayContainer';
import { ScrollAwayElement } from '@/kit/core/screen/ScrollAwayElement';
import { ScrollAwayProvider } from '@/kit/core/screen/ScrollAwayProvider';
import { ItemHomeFeedProvider } from '../items/ItemHomeFeedProvider';
import { LegacyItemHomeFeedGrid } from '../items/LegacyItemHomeFeedGrid';
import { useAppLaunchTasks } from '../launch/useAppLaunchTasks';
import { useUnifiedHomeScreenJobsFeedDeepLink } from '../useUnifiedHomeScreenJobsFeedDeepLink';
import { FOR_SALE_HEADER_HEIGHT, LandingPageForSaleHeader } from './LandingPageForSaleHeader';
import { LandingPageHeader } from './LandingPageHeader';
import { LandingPageMessage } from './LandingPageMessage';
import { LandingPageScreenWrapper } from './LandingPageScreenWrapper';
import { useLandingPageActiveScreens } from './useLandingPageActiveScreens';
import { getVerticalsGridHeight } from './verticalsGridLayout';

const TEST_ID = 'LandingPageScreen';

const SEARCH_ROW_HEIGHT = 72;

/** The landing page, which people see first. */
export function LandingPageScreen() {
  const feedProviderRef = useRef<FeedHandle>(null);
  const verticals = useLandingPageActiveScreens();
  const gridHeight = getVerticalsGridHeight(useWindowDimensions(), verticals.length);
  const bannerHeight = usePremiumBannerHeight('Browse');
  const headerHeight = SEARCH_ROW_HEIGHT + gridHeight + bannerHeight + FOR_SALE_HEADER_HEIGHT;
  useScreenEvents(useRoute().name);
  useUnifiedHomeScreenJobsFeedDeepLink();
  useAppLaunchTasks();
  return (
    <ScrollAwayProvider estimatedHeaderHeight={headerHeight} estimatedStickyHeight={FOR_SALE_HEADER_HEIGHT}>
      <ItemHomeFeedProvider ref={feedProviderRef}>
        <LandingPageContent feedProviderRef={feedProviderRef} verticals={verticals} />
      </ItemHomeFeedProvider>
    </ScrollAwayProvider>
  );
}

interface LandingPageContentProps {
  feedProviderRef: RefObject<FeedHandle | null>;
  verticals: HomeTabScreenEntry[];
}

function LandingPageContent({ feedProviderRef, verticals }: LandingPageContentProps) {
  useToggleBottomTabBar();
  return (
    <LandingPageScreenWrapper testId={TEST_ID}>
      <ScrollAwayContainer>
        <ScrollAwayElement>
          <LandingPageHeader
            feedProviderRef={feedProviderRef}
            verticals={verticals}
            testId={`${TEST_ID}.Header`}
          />
          <LandingPageMessage testId={`${TEST_ID}.Message`} />
        </ScrollAwayElement>
        <ScrollAwayElement sticky>
          <LandingPageForSaleHeader testId={`${TEST_ID}.ForSaleHeader`} />
        </ScrollAwayElement>
      </ScrollAwayContainer>
      <RefreshPlaceContext value="header">
        <LegacyItemHomeFeedGrid />
      </RefreshPlaceContext>
    </LandingPageScreenWrapper>
  );
}
