import type { ReactElement, Ref } from 'react';
import { useIntl } from 'react-intl';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { ErrorState, type ErrorStateProps } from '@/kit/core/error/ErrorState';
import { EmptyStateWrapper } from './EmptyStateWrapper';
import { useProvideFeed } from './FeedContext';
import { feedMessages as messages } from './feed.messages';
import type { FeedListHandle } from './grid/FeedList';
import { LDFeedItemsGrid } from './LDFeedItemsGrid';

export interface LegacyFeedGridProps {
  testId?: string;
  gridRef?: Ref<FeedListHandle>;
  trackFeedTileInteracted?: (feedIndex: number, tileId?: string) => void;
  trackFeedScrollInteracted?: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
  trackFeedPullToRefreshInteracted?: () => void;
  ErrorStateProps?: Partial<ErrorStateProps>;
  /** Shown in place of "No results". */
  emptyStateOverrideComponent?: ReactElement;
  disablePullToRefresh?: boolean;
  /** A press on the Home tab scrolls this grid to its top, and refreshes it there. */
  shouldUpdateBottomTabHandlers?: boolean;
}

const ignoreFailure = () => undefined;

/** The tiles of the surrounding `FeedProvider`: paging, refresh, failure and emptiness included. */
export function LegacyFeedGrid({
  testId,
  gridRef,
  trackFeedTileInteracted,
  trackFeedScrollInteracted,
  trackFeedPullToRefreshInteracted,
  ErrorStateProps,
  emptyStateOverrideComponent,
  disablePullToRefresh = false,
}: LegacyFeedGridProps) {
  const { formatMessage } = useIntl();
  const feed = useProvideFeed();

  function refresh() {
    trackFeedPullToRefreshInteracted?.();
    feed.refetch().catch(ignoreFailure);
  }

  return (
    <LDFeedItemsGrid
      ref={gridRef}
      feedItems={feed.feedTiles}
      feedError={feed.feedError}
      feedPresentation={feed.feedPresentation}
      gridColumns={feed.feedPresentation.columnCount}
      searchId={feed.searchSessionId}
      onClickFeedItem={(tile, feedIndex) => trackFeedTileInteracted?.(feedIndex, tile.tileId)}
      loading={feed.loading}
      refreshing={feed.refreshing}
      refetch={disablePullToRefresh ? undefined : refresh}
      loadMore={() => feed.loadMore().catch(ignoreFailure)}
      isEndOfFeedReached={feed.isEndOfFeedReached}
      baseTestID={testId}
      onScroll={trackFeedScrollInteracted}
      renderError={(error) => (
        <ErrorState
          title={formatMessage(messages.errorTitle)}
          description={formatMessage(messages.errorDescription)}
          error={error}
          actions={[
            {
              label: formatMessage(messages.tryAgain),
              onPress: () => feed.refetch().catch(ignoreFailure),
            },
          ]}
          {...ErrorStateProps}
        />
      )}
      renderEmptyState={() => emptyStateOverrideComponent ?? <EmptyStateWrapper />}
    />
  );
}
