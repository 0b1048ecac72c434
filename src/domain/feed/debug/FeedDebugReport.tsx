import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { setFocusedFeedData, setNumberOfPagesFetched } from '@/state/slices/feedDebug';
import { useAppDispatch } from '@/state/store';
import { computeFeedDebugAnalytics, type FeedDebugSource } from './computeFeedDebugAnalytics';

export interface FeedDebugReportProps extends FeedDebugSource {
  pageCount: number;
}

/** Tells the developers' screens how the feed on show was made. Draws nothing. */
export function FeedDebugReport({
  feedTiles,
  searchSessionId,
  debugInformation,
  pageCount,
}: FeedDebugReportProps) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isWorthTelling = isFocused && (feedTiles.length > 0 || Boolean(debugInformation));

  useEffect(() => {
    if (!isWorthTelling) return undefined;
    let isOutdated = false;
    computeFeedDebugAnalytics({ feedTiles, searchSessionId, debugInformation }).then(
      (data) => {
        if (!isOutdated) dispatch(setFocusedFeedData(data));
      },
      () => undefined,
    );
    return () => {
      isOutdated = true;
    };
  }, [isWorthTelling, feedTiles, searchSessionId, debugInformation, dispatch]);

  useEffect(() => {
    if (isFocused) dispatch(setNumberOfPagesFetched(pageCount));
  }, [isFocused, pageCount, dispatch]);

  return null;
}
