import { useIsFocused } from '@react-navigation/native';
import {
  createContext,
  type PropsWithChildren,
  useContext,
  useEffect,
  useEffectEvent,
  useState,
} from 'react';
import { useSearchAnalytics } from '@/domain/feed/analytics/useSearchAnalytics';
import { useProvideFeed } from '@/domain/feed/FeedContext';
import { isJobsFeedContentType } from '@/domain/feed/searchParams';
import { interrupt } from '@/frame/interrupt';
import { useFeatureHighlight } from '@/kit/core/highlight/FeatureHighlightScreenProvider';
import { LOOK_AROUND_DURATION } from '@/kit/core/highlight/lookAroundDuration';
import { useScreen } from '@/kit/native/LDScreenProvider';
import { LDRunner, type RunPolicy } from '@/state/runner/LDRunner';
import { SEARCH_ALERTS_HIGHLIGHT_RUNNER_KEY } from '@/state/storage/storageKeys';
import { useCanSetSearchAlert } from './useCanSetSearchAlert';
import { useHasOnlySearchAlertTile } from './useHasOnlySearchAlertTile';

/** The button is pointed out three times in all, with two weeks between. */
const POLICY: RunPolicy = { maxRuns: 3, timeBetweenRuns: 1_209_600 };

interface SearchAlertHighlight {
  /** The floating button is to be pointed out now. */
  ready: boolean;
  onSearchAlertFabAnimationFinished: () => void;
}

const SearchAlertHighlightReadyContext = createContext<SearchAlertHighlight>({
  ready: false,
  onSearchAlertFabAnimationFinished: () => undefined,
});

export const useProvideSearchAlertHighlightReady = () => useContext(SearchAlertHighlightReadyContext);

/** Decides when people who have no alert yet are shown how to set one. */
export function SearchAlertHighlightReadyProvider({ children }: PropsWithChildren) {
  const { loading, feedError, feedContentType, searchAlertId, searchAlertCount = 0 } = useProvideFeed();
  const canSetAlert = useCanSetSearchAlert();
  const hasOnlyAlertTile = useHasOnlySearchAlertTile();
  const [hasFabAppeared, setHasFabAppeared] = useState(false);
  const [isAllowed, setIsAllowed] = useState(false);
  const isFocused = useIsFocused();
  const isEligible =
    isFocused &&
    !loading &&
    !feedError &&
    !isJobsFeedContentType(feedContentType) &&
    !hasOnlyAlertTile &&
    canSetAlert &&
    !searchAlertId &&
    searchAlertCount === 0 &&
    hasFabAppeared;

  useEffect(() => {
    if (!isEligible || isAllowed) return undefined;
    const point = () =>
      LDRunner(SEARCH_ALERTS_HIGHLIGHT_RUNNER_KEY).runFunc(POLICY, () => setIsAllowed(true));
    const timer = setTimeout(() => interrupt(point).catch(() => undefined), LOOK_AROUND_DURATION);
    return () => clearTimeout(timer);
  }, [isEligible, isAllowed]);

  const { visible } = useFeatureHighlight();
  const { screenName } = useScreen();
  const { trackSearchAlertFeatureHighlightVisible } = useSearchAnalytics(screenName);
  const logVisible = useEffectEvent(trackSearchAlertFeatureHighlightVisible);
  useEffect(() => {
    if (!visible) return undefined;
    logVisible();
    // The highlight, once closed, doesn't come back after a refresh or in another order.
    return () => setIsAllowed(false);
  }, [visible]);

  return (
    <SearchAlertHighlightReadyContext
      value={{
        ready: isAllowed && isEligible,
        onSearchAlertFabAnimationFinished: () => setHasFabAppeared(true),
      }}
    >
      {children}
    </SearchAlertHighlightReadyContext>
  );
}
