import { toErrorLike } from '@apollo/client/errors';
import { useRef } from 'react';
import { useIntl } from 'react-intl';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LDAnalyticsBrowse } from '@/analytics/search/LDAnalyticsBrowse';
import { LDBrowseElementName, LDSearchScreenName } from '@/analytics/search/searchNames';
import { feedMessages } from '@/domain/feed/feed.messages';
import { defaultFeedColumnCount } from '@/domain/feed/grid/defaultFeedColumnCount';
import { LDFeedItemsGrid } from '@/domain/feed/LDFeedItemsGrid';
import type { FeedTile } from '@/domain/feed/tiles';
import { paramsForNavigationToItemDetailFromFeedTile } from '@/domain/listing/paramsForNavigationToItemDetailFromFeedTile';
import { useItemDetailNavigation } from '@/domain/listing/useItemDetailNavigation';
import { getLDNavigationBackButton } from '@/frame/headerButtons';
import { LDScreen } from '@/frame/LDScreen';
import { ErrorState } from '@/kit/core/error/ErrorState';
import { LDNavigationBar } from '@/kit/native/LDNavigationBar';
import type { ParamsOf } from '@/navigation/routes/route';
import type { FeedRoute } from '@/navigation/routes/search';
import { useOnFocus } from '@/navigation/useOnFocus';
import { useRouteParams } from '@/navigation/useRouteParams';
import { followedSellersMessages as messages } from './followedSellers.messages';
import { LDMerchantFeedEmptyPlaceholder } from './LDMerchantFeedEmptyPlaceholder';
import { useSellersIFollow } from './useSellersIFollow';

const NAME = 'sellers-i-follow';
const TEST_ID = 'sellers-i-follow-screen';

/** What the people whom the user follows have for sale. */
export function FollowedSellersSearchScreen() {
  const { formatMessage } = useIntl();
  const { bottom } = useSafeAreaInsets();
  const { include_banner } = useRouteParams<ParamsOf<typeof FeedRoute.FollowedSellers>>();
  const feed = useSellersIFollow({ includeBanner: include_banner === 'true' });
  const { feedItems, feedPresentation, searchData, error, refresh } = feed;
  const { navigateToItemDetail } = useItemDetailNavigation();

  /** A second tap would open a second item above the first. */
  const isOpening = useRef(false);
  useOnFocus(() => {
    isOpening.current = false;
  });

  function openItem(tile: FeedTile, feedIndex: number) {
    if (isOpening.current) return;
    LDAnalyticsBrowse.trackButtonClick({
      elementName: LDBrowseElementName.TileClick,
      screenName: LDSearchScreenName.SellersIFollow,
    });
    const searchId = searchData?.searchPerformedEventUniqueId ?? undefined;
    const params = paramsForNavigationToItemDetailFromFeedTile(tile, feedIndex, NAME, searchId);
    if (!params) return;
    isOpening.current = true;
    navigateToItemDetail(params);
  }

  const retry = {
    label: formatMessage(feedMessages.tryAgain),
    isRetry: true,
    onPress: refresh,
    testId: `${TEST_ID}.ErrorState.Button`,
  };
  return (
    <LDScreen safeAreaMode="top" screenName={NAME}>
      <LDNavigationBar
        title={formatMessage(messages.title)}
        leftItems={[getLDNavigationBackButton()]}
        baseTestID={TEST_ID}
      />
      <LDFeedItemsGrid
        feedItems={feedItems ?? []}
        feedPresentation={{
          columnCount: feedPresentation?.columnCount ?? defaultFeedColumnCount(),
          showDetailsOnTiles: feedPresentation?.showDetailsOnTiles ?? false,
        }}
        gridColumns={feedPresentation?.columnCount ?? defaultFeedColumnCount()}
        searchId={searchData?.searchSessionId ?? undefined}
        onClickFeedItem={openItem}
        loading={feed.initialLoad}
        feedError={error ? toErrorLike(error) : undefined}
        refreshing={feed.isRefreshing}
        refetch={refresh}
        loadMore={feed.loadMore}
        isEndOfFeedReached={!feed.initialLoad && !feed.hasNextPage}
        contentContainerStyle={{ paddingBottom: bottom }}
        baseTestID={TEST_ID}
        renderError={(feedError) => (
          <ErrorState
            error={feedError}
            title={formatMessage(feedMessages.errorTitle)}
            description={formatMessage(feedMessages.errorDescription)}
            actions={[retry]}
          />
        )}
        renderEmptyState={() => <LDMerchantFeedEmptyPlaceholder />}
      />
    </LDScreen>
  );
}
