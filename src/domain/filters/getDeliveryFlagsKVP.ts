import { DELIVERY_FLAGS_FILTER_NAME, type DeliveryMethodOption } from '@/config/searchParameters';

/** The search parameter that narrows a feed to a way of delivery. */
export const getDeliveryFlagsKVP = (option: DeliveryMethodOption) => ({
  [DELIVERY_FLAGS_FILTER_NAME]: option,
});
