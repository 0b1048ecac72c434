import { useState } from 'react';
import { LDSearchScreenName } from '@/analytics/search/searchNames';
import { useGoodDealBadge } from '@/config/experiments/features';
import { DAY_SECONDS } from '@/config/format/durations';
import { TrackedBox } from '@/kit/core/visibility/TrackedBox';
import { useScreen } from '@/kit/native/LDScreenProvider';
import { FeedRoute } from '@/navigation/routes/search';
import { LDRunner } from '@/state/runner/LDRunner';
import { GoodDealTileBadge } from './GoodDealTileBadge';
import { useFeedGoodDealAnalytics } from './useFeedGoodDealAnalytics';

interface GoodDealTileBadgeVisibilityBoxProps {
  listingId: string;
  price?: string | null;
  feedIndex: number;
  testId?: string;
}

const VISIBLE = 'visible';
const visibilitySettings = { [VISIBLE]: { min: { threshold: 1 }, max: { threshold: 1 }, durationMS: 500 } };

/** The badge's animation: it explains itself a few times in all, wherever it is met. */
const animation = LDRunner('GOOD_DEAL_BADGE_RUNNER_KEY');
const animationPolicy = { timeBetweenRuns: 5 * DAY_SECONDS, maxRuns: 3 };

/** Lies over the photo of a good deal, shows the badge where that is switched on, and tells when it was seen. */
export function GoodDealTileBadgeVisibilityBox({
  listingId,
  price,
  feedIndex,
  testId,
}: GoodDealTileBadgeVisibilityBoxProps) {
  const { screenName } = useScreen();
  const { showGoodDealBadgeBrowse, showGoodDealBadgeSearch } = useGoodDealBadge();
  const { trackGoodDealBadgeImpression } = useFeedGoodDealAnalytics();
  const [animate, setAnimate] = useState(false);
  const isOn =
    (screenName === LDSearchScreenName.Browse && showGoodDealBadgeBrowse) ||
    (screenName === FeedRoute.SearchFeed && showGoodDealBadgeSearch);

  function onSeen() {
    trackGoodDealBadgeImpression(isOn, feedIndex, listingId, price);
    animation.runFunc(animationPolicy, () => setAnimate(true)).catch(() => undefined);
  }

  return (
    <TrackedBox
      visibilityKey={listingId}
      visibilitySettings={visibilitySettings}
      onVisibilityTriggered={(states) => states.includes(VISIBLE) && onSeen()}
      testId={testId}
      cx={{ position: 'absolute', inset: 0 }}
    >
      {isOn && <GoodDealTileBadge animate={animate} />}
    </TrackedBox>
  );
}
