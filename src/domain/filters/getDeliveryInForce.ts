import { DeliveryMethodOption } from '@/config/searchParameters';
import { getSearchLocationSupportsShipping } from '@/domain/location/getSearchLocationSupportsShipping';
import type { LocationDetails } from '@/domain/location/LocationDetails';

/**
 * Delivery in force around a place: what the person has chosen, but pickup where nothing is shipped to. Filters keep
 * the choice itself, which counts again elsewhere.
 */
export const getDeliveryInForce = (choice: string | undefined, place: LocationDetails | undefined) =>
  getSearchLocationSupportsShipping(place) ? choice : DeliveryMethodOption.Pickup;
