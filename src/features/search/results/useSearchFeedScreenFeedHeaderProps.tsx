import { useIntl } from 'react-intl';
import { FeedContentType } from '@/config/FeedContentType';
import { IMAGE_BINARY_BASE64 } from '@/config/searchParameters';
import { getSearchFeedScreenName } from '@/domain/feed/analytics/getSearchFeedScreenName';
import { useProvideFeed } from '@/domain/feed/FeedContext';
import type { FeedHeaderProps } from '@/domain/feed/header/FeedHeader';
import { isJobsFeedContentType } from '@/domain/feed/searchParams';
import { ImageSearchEntryPoint } from '@/domain/search/image/ImageSearchEntryPoint';
import { Image } from '@/kit/core/Image';
import { JobsRoute } from '@/navigation/routes/jobs';
import { BrowseRoute } from '@/navigation/routes/search';
import { SearchAlertButton } from './alert/SearchAlertButton';
import { useCanSetSearchAlert } from './alert/useCanSetSearchAlert';
import { resultsMessages as messages } from './results.messages';

/** Texts and buttons of the header over the results. */
export function useSearchFeedScreenFeedHeaderProps({ testId }: { testId: string }): FeedHeaderProps {
  const { formatMessage } = useIntl();
  const { feedContentType, searchParams, categoryInfo } = useProvideFeed();
  const categoryName = categoryInfo?.categoryName;
  const isJobsFeed = isJobsFeedContentType(feedContentType);
  const photo = searchParams[IMAGE_BINARY_BASE64];
  const canSetAlert = useCanSetSearchAlert();

  function placeholder() {
    if (photo) return formatMessage(messages.imageSearch);
    if (categoryName) {
      const inCategory = isJobsFeed ? messages.searchJobsInCategory : messages.searchInCategory;
      return formatMessage(inCategory, { categoryName });
    }
    return isJobsFeed ? formatMessage(messages.searchJobs) : undefined;
  }

  return {
    suffix: categoryName && formatMessage(messages.inCategory, { categoryName }),
    placeholder: placeholder(),
    image: photo ? (
      <Image
        src={`data:image/png;base64,${photo}`}
        alt={formatMessage(messages.thumbnail)}
        ratio={1}
        cx={{ height: 32 }}
        testId={`${testId}ImageSearchThumbnail`}
      />
    ) : undefined,
    searchSuggestionTabRouteName: isJobsFeed ? JobsRoute.Jobs : BrowseRoute.Items,
    rightAction: (
      <>
        <ImageSearchEntryPoint
          canShowEntryPoint={feedContentType === FeedContentType.Default}
          testId={`${testId}.Header`}
        />
        {canSetAlert && (
          <SearchAlertButton screenName={getSearchFeedScreenName(searchParams)} testId={`${testId}.Header`} />
        )}
      </>
    ),
    testId: `${testId}.Header`,
  };
}
