import { useState } from 'react';
import { LDRunner } from '@/state/runner/LDRunner';
import { SELLER_INSIGHTS_FEATURE_HIGHLIGHT } from '@/state/storage/storageKeys';

/** Whether the way to the insights is pointed out: the first time that it is seen, and never again. */
export function useSellerInsightsFeatureHighlight() {
  const [showInsightsHighlight, setShown] = useState(false);
  return {
    showInsightsHighlight,
    showInsightsHighlightHandler: () => {
      LDRunner(SELLER_INSIGHTS_FEATURE_HIGHLIGHT)
        .runOnce(() => setShown(true))
        .catch(() => undefined);
    },
  };
}
