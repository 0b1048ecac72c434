import { useEffect } from 'react';
import {
  DEFAULT_DELIVERY_METHOD_OPTION,
  DELIVERY_FLAGS_FILTER_NAME,
  DeliveryMethodOption,
} from '@/config/searchParameters';
import { getDeliveryFlagsKVP } from '@/domain/filters/getDeliveryFlagsKVP';
import { getSearchLocationSupportsShipping } from '@/domain/location/getSearchLocationSupportsShipping';
import { useSearchLocation } from '@/state/useSearchLocation';
import { useProvideFeed } from './FeedContext';

/** Delivery filter of the surrounding feed, and whether anything can be shipped to the person. */
export function useShippingSupportedDeliveryMethodFilter() {
  const { filters, searchParams } = useProvideFeed();
  const [place] = useSearchLocation();
  return {
    supportsShippingToLocation: getSearchLocationSupportsShipping(place),
    hasDeliveryMethodFilter: filters.some(({ id }) => id === DELIVERY_FLAGS_FILTER_NAME),
    selectedDeliveryMethodOption: searchParams[DELIVERY_FLAGS_FILTER_NAME] ?? DEFAULT_DELIVERY_METHOD_OPTION,
  };
}

/** Pickup only, around places to which nothing is shipped, and as before once people look elsewhere. */
export function useEnforceUnsupportedShippingLocations() {
  const { enforceSearchParams } = useProvideFeed();
  const { supportsShippingToLocation, hasDeliveryMethodFilter } = useShippingSupportedDeliveryMethodFilter();

  useEffect(() => {
    if (supportsShippingToLocation) enforceSearchParams(undefined);
    else if (hasDeliveryMethodFilter) enforceSearchParams(getDeliveryFlagsKVP(DeliveryMethodOption.Pickup));
  }, [supportsShippingToLocation, hasDeliveryMethodFilter, enforceSearchParams]);
}
