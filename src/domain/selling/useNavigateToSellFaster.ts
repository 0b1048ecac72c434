import { usePromotedSwitchingPurchaseFlow } from '@/config/experiments/features';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { PromotedProductsRoute, PromotedSell2xFasterRoute } from '@/navigation/routes/selling';
import { useStackNavigation } from '@/navigation/useStackNavigation';

interface SellFasterParams {
  listingId?: string;
  listing?: {
    id?: string | null;
    itemActions?: { promos?: readonly unknown[] | null; inventoryPromos?: readonly unknown[] | null } | null;
  };
  originScreen?: string;
  /** Loads what has changed, once the listing is promoted. */
  fetchUponSuccess?: () => unknown;
}

/** Promotion screens for a seller's listing. */
export function useNavigateToSellFaster() {
  const navigation = useStackNavigation();
  const { isPurchaseFlowSwitched } = usePromotedSwitchingPurchaseFlow();
  return {
    navigateToSellFaster(params: SellFasterParams) {
      // Promotions that are bought already are only used up.
      const hasPromotion = Boolean(params.listing?.itemActions?.inventoryPromos?.length);
      if (hasPromotion || !isPurchaseFlowSwitched) {
        navigation.navigate(LDNavigableRoute.SellFasterStack, {
          screen: LDNavigableRoute.SellFaster,
          params,
        });
      } else {
        navigation.navigate(PromotedSell2xFasterRoute.Sell2xFasterStack, {
          screen: PromotedSell2xFasterRoute.Subscriptions,
          params,
        });
      }
    },
    navigateToSellFasterSubscription: (params: SellFasterParams) =>
      LDNavigation.navigateToRoute(LDNavigableRoute.SellFasterSubscription, params),
    navigateToSellMoreSellFaster: ({ listingId }: Pick<SellFasterParams, 'listingId'>) =>
      navigation.navigate(PromotedProductsRoute.SellMoreSellFaster, { listingId }),
  };
}
