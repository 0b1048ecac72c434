import { sendOrAsk } from '@/data/sendOrAsk';
import {
  type SellingListingFragment,
  useUseInventoryItemPromoMutation,
} from '@/graphql/generated/listing-dashboard';

export type SubscriptionPlace = NonNullable<
  NonNullable<SellingListingFragment['itemActions']>['inventoryPromos']
>[number];

/** Has a place of the seller's subscription promote another listing. */
export function useMovePlace() {
  const [movePlace] = useUseInventoryItemPromoMutation();
  return ({ inventoryPromoId, currentItemId }: SubscriptionPlace, listingId: string | null | undefined) => {
    const send = () =>
      movePlace({
        variables: {
          promotionId: inventoryPromoId,
          updatedItemId: Number(listingId),
          previousItemId: Number(currentItemId ?? 0),
        },
      });
    // The same move twice changes nothing more, so a lost answer needn't read as a failure.
    return sendOrAsk(send, send);
  };
}
