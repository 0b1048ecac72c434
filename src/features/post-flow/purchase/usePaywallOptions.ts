import { usePurchasePost } from '@/domain/purchase/PurchasePostContext';
import { toPaywallTiles } from '@/domain/purchase/paywallTiles';
import { optionKey } from '@/domain/purchase/purchaseOptions';

/** The plans, or else what the server prefers; and what a press on one of them chooses. */
export function usePaywallOptions({ displaySubscriptions }: { displaySubscriptions: boolean }) {
  const { subscriptionOptions, preferredOptions, selectPurchaseOption } = usePurchasePost();
  const optionsToRender = displaySubscriptions ? subscriptionOptions : preferredOptions;
  return {
    optionsToRender,
    verticalPurchaseTileOptions: toPaywallTiles(optionsToRender),
    handleSelectOption: (key: string) =>
      selectPurchaseOption(optionsToRender?.find((option) => optionKey(option) === key)),
  };
}
