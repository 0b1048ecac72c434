import { type MessageDescriptor, useIntl } from 'react-intl';
import type { FeedContentType } from '@/config/FeedContentType';
import {
  DEFAULT_DELIVERY_METHOD_OPTION,
  DELIVERY_FLAGS_FILTER_NAME,
  DeliveryMethodOption,
  DISTANCE_FILTER_NAME,
} from '@/config/searchParameters';
import { locationPickerMessages } from '@/domain/location/picker/locationPicker.messages';
import { useSearchLocation } from '@/state/useSearchLocation';
import { useFilter } from './FilterProvider';
import { type Filter, FilterType } from './filter';
import { filtersMessages as messages } from './filters.messages';
import { getDeliveryInForce } from './getDeliveryInForce';

interface DisplayTextOptions {
  contentType?: FeedContentType;
  includeState?: boolean;
  includeShippingTextSuffix?: boolean;
}

const suffixes: Partial<Record<string, MessageDescriptor>> = {
  [DeliveryMethodOption.PickupShipping]: messages.pickupAndShipping,
  [DeliveryMethodOption.Pickup]: messages.pickupOnly,
  [DeliveryMethodOption.Shipping]: messages.shippingOnly,
};

/** Place, distance and delivery of a feed, in words. */
export function useDistanceAndDeliveryMethodDisplayText({
  contentType,
  includeState = true,
  includeShippingTextSuffix = false,
}: DisplayTextOptions) {
  const { formatMessage } = useIntl();
  const { filters } = useFilter();
  const [place] = useSearchLocation(contentType);
  const appliedOption = (id: string) => findAppliedOption(filters.find((filter) => filter.id === id));
  const choice = appliedOption(DELIVERY_FLAGS_FILTER_NAME)?.value;
  const delivery = choice && getDeliveryInForce(choice, place);
  const placeName = includeState ? place?.locationName : place?.locationName?.split(',')[0];
  const locationName = placeName || place?.zipcode || formatMessage(locationPickerMessages.setLocation);
  const suffix = includeShippingTextSuffix && delivery ? suffixes[delivery] : undefined;
  const distanceDisplayText = place && appliedOption(DISTANCE_FILTER_NAME)?.label;
  return {
    locationName,
    distanceDisplayText,
    locationAndDistanceDisplayText: [locationName, distanceDisplayText].filter(Boolean).join(' · '),
    /** Delivery in words, to follow on the place. */
    shippingSuffix: suffix && formatMessage(suffix),
    /** Delivery in force; nothing while it is the usual one. */
    selectedDeliveryFlagsValue: delivery === DEFAULT_DELIVERY_METHOD_OPTION ? undefined : delivery,
  };
}

const findAppliedOption = (filter: Filter | undefined) =>
  filter && filter.type !== FilterType.FilterNumericRange
    ? filter.options.find(({ selected }) => selected)
    : undefined;
