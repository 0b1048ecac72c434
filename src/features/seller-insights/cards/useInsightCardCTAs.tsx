import { useSellerPerformanceDashboardAnalytics } from '@/analytics/selling/useSellerPerformanceDashboardAnalytics';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { MyListingsRoute } from '@/navigation/routes/selling';
import { useHasScreen } from '@/navigation/useHasScreen';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import type { InsightsData, InsightsListing } from '../actions/insightFragments';
import { useAddBrandSellerInsight } from '../actions/useAddBrandSellerInsight';
import { useAddPhotosSellerInsight } from '../actions/useAddPhotosSellerInsight';
import { usePromoteSellerInsight } from '../actions/usePromoteSellerInsight';
import { InsightsCategory } from '../InsightsCategory';
import type { InsightsCardProps } from './InsightsCard';

type CardAction = Pick<InsightsCardProps, 'onCTAClick' | 'customCTA'>;
export type CardActions = Record<InsightsCategory, CardAction | undefined>;

const routes = {
  [InsightsCategory.AddBrand]: MyListingsRoute.SellerInsightsAddBrand,
  [InsightsCategory.Promote]: MyListingsRoute.SellerInsightsPromote,
  [InsightsCategory.AddImages]: MyListingsRoute.SellerInsightsAddPhotos,
};

/**
 * What the button of each card does; a category without an action gets no card. To be called where it outlives the
 * cards: they are gone while the insights load again, and a listing may be in the seller's hands meanwhile.
 */
export function useInsightCardCTAs(
  insightsData: InsightsData | null | undefined,
  dataCacheId: string | undefined,
): CardActions {
  const navigation = useStackNavigation();
  const canPromote = useHasScreen(LDNavigableRoute.SellFasterStack);
  const { trackInsightClicked } = useSellerPerformanceDashboardAnalytics();
  const brand = useAddBrandSellerInsight({ dataCacheId });
  const photos = useAddPhotosSellerInsight({ dataCacheId });
  const { renderSellFasterCTA } = usePromoteSellerInsight({ dataCacheId });

  const track = (insightCategory: InsightsCategory, listings: readonly InsightsListing[]) =>
    trackInsightClicked({
      insightCategory,
      listingCount: listings.length,
      listingId: listings.length === 1 ? listings[0]?.listingId : undefined,
    });

  /** A single listing is dealt with at once, several are listed first. */
  function getAction(
    category: InsightsCategory,
    actOn?: (listing: InsightsListing) => void,
  ): CardAction | undefined {
    const listings = insightsData?.[category]?.listings;
    if (!listings || !dataCacheId) return undefined;
    return {
      onCTAClick() {
        track(category, listings);
        const [only, ...others] = listings;
        if (only && actOn && others.length === 0) actOn(only);
        else navigation.navigate(routes[category], { dataCacheId });
      },
    };
  }

  function getPromoteAction(): CardAction | undefined {
    const action = canPromote ? getAction(InsightsCategory.Promote) : undefined;
    const [only, ...others] = insightsData?.promote?.listings ?? [];
    if (!action || !only || others.length > 0) return action;
    const onClick = () => track(InsightsCategory.Promote, [only]);
    return { customCTA: renderSellFasterCTA({ listing: only, isActedOn: false, onClick }) };
  }

  return {
    [InsightsCategory.AddBrand]: getAction(InsightsCategory.AddBrand, brand.onListingPressed),
    [InsightsCategory.Promote]: getPromoteAction(),
    [InsightsCategory.AddImages]: getAction(InsightsCategory.AddImages, photos.onListingPressed),
  };
}
