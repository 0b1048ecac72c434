import type { PropsWithChildren } from 'react';
import { FeedProvider } from '@/domain/feed/FeedProvider';
import type { SearchParamUpdates } from '@/domain/feed/searchParams';
import { Screen } from '@/frame/Screen';
import { useScreenEvents } from '@/frame/useScreenEvents';
import { FeatureHighlightScreenProvider } from '@/kit/core/highlight/FeatureHighlightScreenProvider';
import { ScrollAwayProvider } from '@/kit/core/screen/ScrollAwayProvider';
import { FeedRoute } from '@/navigation/routes/search';
import { SearchAlertHighlightReadyProvider } from './alert/SearchAlertHighlightReadyProvider';
import { SearchFeedScreenInternal } from './SearchFeedScreenInternal';

const TEST_ID = 'search-feed-screen';

const HEADER_HEIGHT = 152;
const STICKY_HEIGHT = 48;

interface SearchFeedScreenProps extends PropsWithChildren {
  params: SearchParamUpdates;
}

/** The results of a search, be it for things or for jobs. */
export function SearchFeedScreen({ params, children }: SearchFeedScreenProps) {
  useScreenEvents(FeedRoute.SearchFeed);
  return (
    <ScrollAwayProvider estimatedHeaderHeight={HEADER_HEIGHT} estimatedStickyHeight={STICKY_HEIGHT}>
      <Screen
        name={FeedRoute.SearchFeed}
        edges={['top', 'left', 'right']}
        disableKeyboardAvoidance
        testId={TEST_ID}
      >
        <FeedProvider params={params}>
          {children}
          <FeatureHighlightScreenProvider>
            <SearchAlertHighlightReadyProvider>
              <SearchFeedScreenInternal testId={`${TEST_ID}.content`} />
            </SearchAlertHighlightReadyProvider>
          </FeatureHighlightScreenProvider>
        </FeedProvider>
      </Screen>
    </ScrollAwayProvider>
  );
}
