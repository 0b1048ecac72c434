import { useRoute } from '@react-navigation/native';
import { type RefObject, useRef } from 'react';
import type { FeedHandle } from '@/domain/feed/FeedProvider';
import { LegacyItemHomeFeedGrid } from '@/domain/feed/LegacyItemHomeFeedGrid';
import { useToggleBottomTabBar } from '@/frame/bottom-tab/useToggleBottomTabBar';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { ScrollAwayContainer } from '@/kit/core/screen/ScrollAwayContainer';
import { ScrollAwayElement } from '@/kit/core/screen/ScrollAwayElement';
import { ScrollAwayProvider } from '@/kit/core/screen/ScrollAwayProvider';
import { ItemHomeFeedProvider } from './ItemHomeFeedProvider';
import { LandingPageForSaleHeader } from './LandingPageForSaleHeader';
import { LandingPageHeader } from './LandingPageHeader';
import { LandingPageScreenWrapper } from './LandingPageScreenWrapper';

const TEST_ID = 'LandingPageScreen';

/** The first thing that anybody sees. */
export function LandingPageScreen() {
  const feedProviderRef = useRef<FeedHandle>(null);
  useScreenEvents(useRoute().name);
  return (
    <ScrollAwayProvider estimatedHeaderHeight={120} estimatedStickyHeight={48}>
      <ItemHomeFeedProvider ref={feedProviderRef}>
        <LandingPageScreenInternal feedProviderRef={feedProviderRef} />
      </ItemHomeFeedProvider>
    </ScrollAwayProvider>
  );
}

function LandingPageScreenInternal({ feedProviderRef }: { feedProviderRef: RefObject<FeedHandle | null> }) {
  useToggleBottomTabBar();
  return (
    <LandingPageScreenWrapper testId={TEST_ID}>
      <ScrollAwayContainer>
        <ScrollAwayElement>
          <LandingPageHeader feedProviderRef={feedProviderRef} testId={`${TEST_ID}.Header`} />
        </ScrollAwayElement>
        <ScrollAwayElement sticky>
          <LandingPageForSaleHeader testId={`${TEST_ID}.ForSaleHeader`} />
        </ScrollAwayElement>
      </ScrollAwayContainer>
      <LegacyItemHomeFeedGrid />
    </LandingPageScreenWrapper>
  );
}
