import { useEffect, useEffectEvent } from 'react';
import { useIntl } from 'react-intl';
import { useProvideFeed } from '@/domain/feed/FeedContext';
import { getListingFromTile } from '@/domain/feed/tiles';
import { announce } from '@/platform/screen/announce';
import { resultsMessages as messages } from './results.messages';

/** Tells screen readers how much a search has found. */
export function useAnnounceResults() {
  const { formatMessage } = useIntl();
  const { searchSessionId, feedTiles, isEndOfFeedReached } = useProvideFeed();

  const tell = useEffectEvent(() => {
    const count = feedTiles.filter((tile) => getListingFromTile(tile)).length;
    announce(formatMessage(isEndOfFeedReached ? messages.count : messages.firstOfMany, { count }));
  });
  useEffect(() => {
    if (searchSessionId) tell();
  }, [searchSessionId]);
}
