import { useRef } from 'react';
import { type EventParams, logEvent } from '@/analytics/logEvent';
import { IMAGE_BINARY_BASE64 } from '@/config/searchParameters';
import type { SearchParams } from '../searchParams';
import { type FeedEventNames, FeedInteractionType } from './feedEvents';

interface Scroll {
  contentOffset: { y: number };
}

interface FeedInteraction {
  searchSessionId?: string;
  eventName: FeedEventNames;
  feedParams?: SearchParams;
}

/** Reports that somebody has done something with the results of a search: once per search, whatever it was. */
export function useFeedInteractedAnalytics({ searchSessionId, eventName, feedParams }: FeedInteraction) {
  const reportedSearch = useRef<string>(undefined);

  function track(interaction: EventParams) {
    if (!searchSessionId || searchSessionId === reportedSearch.current) return;
    reportedSearch.current = searchSessionId;
    // Image searches: their photo is for the search alone.
    const params = { ...feedParams, [IMAGE_BINARY_BASE64]: undefined };
    logEvent(eventName, { ...params, search_id: searchSessionId, ...interaction });
  }

  return {
    trackFeedTileInteracted: (index: number, tileId?: string) =>
      track({ type: FeedInteractionType.Tap, index, tileId }),
    trackFeedScrollInteracted: (event: Scroll | { nativeEvent: Scroll }) => {
      const { contentOffset } = 'nativeEvent' in event ? event.nativeEvent : event;
      if (contentOffset.y > 0) track({ type: FeedInteractionType.Scroll });
    },
    trackFeedPullToRefreshInteracted: () => track({ type: FeedInteractionType.Pull }),
  };
}
