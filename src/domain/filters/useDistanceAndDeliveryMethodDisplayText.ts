import { useIntl } from 'react-intl';
import type { FeedContentType } from '@/config/FeedContentType';
import { DELIVERY_FLAGS_FILTER_NAME, DISTANCE_FILTER_NAME } from '@/config/searchParameters';
import { locationPickerMessages } from '@/domain/location/picker/locationPicker.messages';
import { useSearchLocation } from '@/state/useSearchLocation';
import { useFilter } from './FilterProvider';
import { type Filter, FilterType } from './filter';

/** Around which place a feed looks, how far, and how things come to the person. */
export function useDistanceAndDeliveryMethodDisplayText({ contentType }: { contentType?: FeedContentType }) {
  const { formatMessage } = useIntl();
  const { filters } = useFilter();
  const [place] = useSearchLocation(contentType);
  const appliedOption = (id: string) => findAppliedOption(filters.find((filter) => filter.id === id));
  const delivery = appliedOption(DELIVERY_FLAGS_FILTER_NAME);
  const locationName =
    place?.locationName || place?.zipcode || formatMessage(locationPickerMessages.setLocation);
  const distanceDisplayText = place && appliedOption(DISTANCE_FILTER_NAME)?.label;
  return {
    locationName,
    distanceDisplayText,
    locationAndDistanceDisplayText: [locationName, distanceDisplayText].filter(Boolean).join(' · '),
    /** Nothing while it is the usual one. */
    selectedDeliveryFlagsValue: delivery?.defaultSelected ? undefined : delivery?.value,
  };
}

const findAppliedOption = (filter: Filter | undefined) =>
  filter && filter.type !== FilterType.FilterNumericRange
    ? filter.options.find(({ selected }) => selected)
    : undefined;
