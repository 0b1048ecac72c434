import { LDAnalyticsSearchPerformedModification } from '@/analytics/search/LDAnalyticsSearchPerformedModification';
import { LDSearchLocationPickerEventHandlers } from '@/analytics/search/LDSearchLocationPickerEventHandlers';
import { LDSetLocationElementName } from '@/analytics/search/searchNames';
import type { FeedContentType } from '@/config/FeedContentType';
import { getFilterScreenName } from '@/domain/filters/analytics/getFilterScreenName';
import { useScreen } from '@/kit/native/LDScreenProvider';
import { LDNavigation } from '@/navigation/LDNavigation';
import { FilterRoute } from '@/navigation/routes/search';
import { useSearchLocation } from '@/state/useSearchLocation';
import { didSearchLocationChange, hasCoordinates } from '../LocationDetails';
import type { LocationPickerProps } from './LocationPickerModalContent';
import { LocationPickerType } from './LocationPickerType';

interface SearchLocationPickerOptions {
  feedContentType?: FeedContentType;
  /** Search parameters of the feed that asks. */
  searchParams?: Record<string, string>;
  /** Picker type: gives the page another title than that of a search. */
  pickerType?: LocationPickerType;
}

/** The place around which people search, and the page on which they change it. */
export function useSearchLocationPicker({
  feedContentType,
  searchParams,
  pickerType,
}: SearchLocationPickerOptions = {}) {
  const [searchLocation, setSearchLocation] = useSearchLocation(feedContentType);
  const { screenName } = useScreen();

  function showLocationPicker() {
    LDAnalyticsSearchPerformedModification.trackSetLocationButtonClick({
      elementName: LDSetLocationElementName.SetZipCode,
      screenName,
      zipcode: searchLocation?.zipcode,
    });
    const isFirst = !searchLocation || searchLocation.default;
    const props: LocationPickerProps = {
      ...new LDSearchLocationPickerEventHandlers(isFirst),
      screenName: getFilterScreenName(FilterRoute.LocationPicker, { feedContentType, searchParams }),
      pickerType: pickerType ?? (isFirst ? LocationPickerType.FirstSearch : LocationPickerType.Search),
      prefillLocationDetails: searchLocation,
      resultCallback: (place) => {
        if (hasCoordinates(place) && didSearchLocationChange(searchLocation, place)) setSearchLocation(place);
      },
    };
    LDNavigation.navigateToRoute(FilterRoute.LocationPicker, props);
  }

  const locationDisplayName = [searchLocation?.locationName, searchLocation?.zipcode]
    .filter(Boolean)
    .join(' ');
  return { searchLocation, locationDisplayName, showLocationPicker };
}
