import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useSellerPerformanceDashboardAnalytics } from '@/analytics/selling/useSellerPerformanceDashboardAnalytics';
import { Box } from '@/kit/core/Box';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import type { InsightsData } from '../actions/insightFragments';
import { type InsightsCategory, insightsCategories } from '../InsightsCategory';
import { InsightsCard, InsightsCardSubTitleVariant } from './InsightsCard';
import { InsightsCardEmptyState } from './InsightsCardEmptyState';
import { transformListingToInsightListing } from './insightListing';
import type { CardActions } from './useInsightCardCTAs';
import { useInsightsCategoryTextCopy } from './useInsightsCategoryTextCopy';

interface SellerInsightsProps {
  insightsData: InsightsData;
  actions: CardActions;
  /** Puts the explanations behind icons. */
  tooltipsEnabled: boolean;
  testId: string;
}

const countOf = (data: InsightsData, category: InsightsCategory) => data[category]?.listings?.length ?? 0;

/** A card for each thing that would make some of the listings sell better. */
export function SellerInsights({ insightsData, actions, tooltipsEnabled, testId }: SellerInsightsProps) {
  const styles = useStyles();
  const texts = useInsightsCategoryTextCopy();
  useTrackShownInsights(insightsData);
  // Without listings there is neither advice nor praise.
  if (!insightsCategories.some((category) => insightsData[category])) return null;
  if (insightsCategories.every((category) => countOf(insightsData, category) === 0)) {
    return <InsightsCardEmptyState variant="vertical" cx={styles.done} testId={`${testId}.allEmptyState`} />;
  }
  return (
    <Box cx={styles.cards}>
      {insightsCategories.map((category) => {
        const listings = insightsData[category]?.listings;
        const action = actions[category];
        return (
          listings &&
          action && (
            <InsightsCard
              key={category}
              listings={listings.map(transformListingToInsightListing)}
              subtitleVariant={
                tooltipsEnabled ? InsightsCardSubTitleVariant.Tooltip : InsightsCardSubTitleVariant.Inline
              }
              {...texts[category]}
              {...action}
              testId={`${testId}.${category}`}
            />
          )
        );
      })}
    </Box>
  );
}

/** Reports each category when it is seen first, and again with another number of listings. */
function useTrackShownInsights(insightsData: InsightsData) {
  const { trackInsightShown } = useSellerPerformanceDashboardAnalytics();
  const isFocused = useIsFocused();
  const reported = useRef(new Map<InsightsCategory, number>());
  const counts = insightsCategories.map((category) => countOf(insightsData, category)).join();

  const report = useEffectEvent(() => {
    for (const insightCategory of insightsCategories) {
      const listingCount = countOf(insightsData, insightCategory);
      if (!insightsData[insightCategory] || reported.current.get(insightCategory) === listingCount) continue;
      reported.current.set(insightCategory, listingCount);
      trackInsightShown({ insightCategory, listingCount });
    }
  });
  useEffect(() => {
    if (isFocused) report();
  }, [isFocused, counts]);
}

const useStyles = makeStyles(({ spacing }) => ({
  cards: { gap: spacing(2), margin: spacing(2, 2, 0) },
  done: { margin: spacing(4, 2, 0) },
}));
