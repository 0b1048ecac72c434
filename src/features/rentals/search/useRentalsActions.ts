import { useNavigation } from '@react-navigation/native';
import { useAddressAutocomplete } from '@/domain/location/useAddressAutocomplete';
import { useLatestCall } from '@/kit/core/hooks/useLatestCall';
import { useRentalsNavigation } from '@/navigation/useRentalsNavigation';
import { randomUUID } from '@/platform/device/random';
import { searchMessages as messages } from './search.messages';
import { useErrorToast } from './useErrorToast';
import { useRentalsRecentSearches } from './useRentalsRecentSearches';

interface RentalsSearch {
  q?: string;
  /** Address that says more exactly than `q` where to look. */
  address?: string;
  latitude?: string;
  longitude?: string;
  locationName?: string;
}

export function useRentalsActions() {
  const navigation = useNavigation();
  const showError = useErrorToast();
  const { getAddressCoordinates } = useAddressAutocomplete();
  const { run: lookUp } = useLatestCall(getAddressCoordinates);
  const { navigateToRentalsSearchFeed } = useRentalsNavigation();
  const { saveRentalsRecentSearch } = useRentalsRecentSearches();

  /** Opens the homes around a place, which is looked up if only its name is known. */
  async function submitRentalsSearch(search: RentalsSearch) {
    const base = { userSearchId: randomUUID(), query_source: 'rentals_search' };
    if (search.latitude && search.longitude) {
      navigateToRentalsSearchFeed({ ...search, ...base });
      return;
    }
    const address = search.address ?? search.q;
    if (!address) {
      showError(messages.errorNoAddressProvided);
      return;
    }
    try {
      const place = await lookUp(address);
      // The results open only if people are still here, and haven't asked for another place meanwhile.
      if (!place || !navigation.isFocused()) return;
      const params = {
        ...search,
        ...base,
        latitude: String(place.lat),
        longitude: String(place.lon),
        locationName: place.locationName || place.zipcode,
      };
      saveRentalsRecentSearch(params);
      navigateToRentalsSearchFeed(params);
    } catch {
      if (navigation.isFocused()) showError(messages.errorFetchingCoordinates);
    }
  }

  return { submitRentalsSearch };
}
