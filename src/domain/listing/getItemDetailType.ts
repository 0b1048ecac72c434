import { ItemDetailType } from '@/analytics/item-detail/itemDetailNames';
import type { FulfillmentDetails } from '@/graphql/generated/schema';

/** How an item can change hands, as events tell it. */
export function getItemDetailType(fulfillment: Partial<FulfillmentDetails> | null | undefined) {
  if (!fulfillment) return undefined;
  if (!fulfillment.shippingEnabled) return ItemDetailType.LocalOnly;
  return fulfillment.localPickupEnabled ? ItemDetailType.LocalAndShipping : ItemDetailType.ShippingOnly;
}
