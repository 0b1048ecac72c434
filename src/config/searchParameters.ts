/**
 * What a search or feed is asked with. A filter's id is also the parameter that it sets. The local backend imports
 * these names too, so nothing of React Native may be imported here.
 */
export const DELIVERY_FLAGS_FILTER_NAME = 'delivery';
export const DISTANCE_FILTER_NAME = 'distance';
export const SORT_FILTER_NAME = 'sort';
export const CONDITION_FILTER_NAME = 'condition';
export const PRICE_FILTER_NAME = 'price';
export const MINIMUM_PRICE = 'price_min';
export const MAXIMUM_PRICE = 'price_max';

/** "true" searches in all categories, where the server would stay in one. */
export const SKIP_FORCED_CATEGORY = 'SKIP_FORCED_CATEGORY';
/** "true" searches for the keyword as typed. */
export const SKIP_QUERY_CORRECTION = 'SKIP_QUERY_CORRECTION';
/** Where the search came from. */
export const SOURCE = 'SOURCE';
/** The photo of an image search. */
export const IMAGE_BINARY_BASE64 = 'IMAGE_BINARY_BASE64';

export enum DeliveryMethodOption {
  PickupShipping = 'pickup_shipping',
  Pickup = 'pickup',
  Shipping = 'shipping',
}

export const DEFAULT_DELIVERY_METHOD_OPTION = DeliveryMethodOption.PickupShipping;
