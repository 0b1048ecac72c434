import { createContext, type PropsWithChildren, type RefObject, useContext, useState } from 'react';
import type { FeedHandle } from '@/domain/feed/FeedProvider';

/** Screen name of the bar above the home feeds, as events call it. */
export const UNIFIED_HOME_SCREEN_NAME = 'UnifiedHomeScreen';

interface UnifiedHomeScreen {
  forSaleFeedProviderRef: RefObject<FeedHandle | null>;
  jobsFeedProviderRef: RefObject<FeedHandle | null>;
}

const createFeedRefs = (): UnifiedHomeScreen => ({
  forSaleFeedProviderRef: { current: null },
  jobsFeedProviderRef: { current: null },
});

const UnifiedHomeScreenContext = createContext(createFeedRefs());

/** Home search bar: a search from it goes on with what the feed on show is asked with. */
export const useUnifiedHomeScreenContext = () => useContext(UnifiedHomeScreenContext);

export function UnifiedHomeScreenProvider({ children }: PropsWithChildren) {
  const [refs] = useState(createFeedRefs);
  return <UnifiedHomeScreenContext value={refs}>{children}</UnifiedHomeScreenContext>;
}
