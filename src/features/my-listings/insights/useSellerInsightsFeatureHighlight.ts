import { useEffect, useState } from 'react';
import { interrupt } from '@/frame/interrupt';
import { LDRunner } from '@/state/runner/LDRunner';
import { SELLER_INSIGHTS_FEATURE_HIGHLIGHT } from '@/state/storage/storageKeys';

/**
 * Whether the way to the insights is pointed out: the first time that it is seen, and never again. `isReady` tells
 * that there is something to point out, and turns false whenever the insights are asked for anew.
 */
export function useSellerInsightsFeatureHighlight(isReady: boolean) {
  const [isAllowed, setAllowed] = useState(false);
  const showInsightsHighlight = isAllowed && isReady;

  // The highlight, once taken away, doesn't come back with the next answer.
  useEffect(() => (showInsightsHighlight ? () => setAllowed(false) : undefined), [showInsightsHighlight]);

  return {
    showInsightsHighlight,
    showInsightsHighlightHandler: () => {
      interrupt(() => LDRunner(SELLER_INSIGHTS_FEATURE_HIGHLIGHT).runOnce(() => setAllowed(true))).catch(
        () => undefined,
      );
    },
  };
}
