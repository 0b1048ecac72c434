import { useEffect, useEffectEvent } from 'react';
import { useIntl } from 'react-intl';
import { useProvideFeed } from '@/domain/feed/FeedContext';
import { type FeedTile, getListingFromTile } from '@/domain/feed/tiles';
import { announce } from '@/platform/screen/announce';
import { resultsMessages as messages } from './results.messages';

/** Ads and alerts are no results. */
const isResult = (tile: FeedTile) => Boolean(getListingFromTile(tile) ?? ('job' in tile && tile.job));

/** Tells screen readers how much a search has found. */
export function useAnnounceResults() {
  const { formatMessage } = useIntl();
  const { searchSessionId, feedTiles, isEndOfFeedReached } = useProvideFeed();

  const tell = useEffectEvent(() => {
    const count = feedTiles.filter(isResult).length;
    announce(formatMessage(isEndOfFeedReached ? messages.count : messages.firstOfMany, { count }));
  });
  useEffect(() => {
    if (searchSessionId) tell();
  }, [searchSessionId]);
}
