import { LDAnalyticsBrowse } from '@/analytics/search/LDAnalyticsBrowse';
import { LDAnalyticsKeywordSearch } from '@/analytics/search/LDAnalyticsKeywordSearch';
import type { LDKeywordSearchElementName } from '@/analytics/search/searchNames';
import { useProvideFeed } from '@/domain/feed/FeedContext';
import { useScreen } from '@/kit/native/LDScreenProvider';

/** Reports presses on the buttons that narrow and sort a feed. */
export function useFilterSortAnalytics() {
  const { query, categoryInfo } = useProvideFeed();
  const { screenName } = useScreen();
  return {
    trackButtonClick: (elementName: LDKeywordSearchElementName) =>
      query
        ? LDAnalyticsKeywordSearch.trackButtonClick({
            elementName,
            screenName,
            categoryId: categoryInfo?.categoryId,
          })
        : LDAnalyticsBrowse.trackButtonClick({ elementName }),
  };
}
