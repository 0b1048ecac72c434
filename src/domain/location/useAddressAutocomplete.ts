import { useEffect, useRef, useState } from 'react';
import { useLatestCall } from '@/kit/core/hooks/useLatestCall';
import { http } from '@/platform/network/http';
import { createMapsRequest, phoneMapsKey } from './createMapsRequest';
import { LDGeocodingProvider } from './LDGeocodingProvider';
import { hasCoordinates, type LocationDetails } from './LocationDetails';

/** Address suggestion: "12 Main St" and "Springfield, IL, United States". */
export interface AddressPrediction {
  title: string;
  subtitle: string;
}

interface AutocompleteAnswer {
  predictions?: { structured_formatting: { main_text: string; secondary_text?: string } }[];
}

/** Pause without a further letter, in milliseconds. */
const PAUSE = 250;
const SHORTEST_TEXT = 3;

async function predictAddresses(input: string): Promise<AddressPrediction[]> {
  const query = { input, components: 'country:us' };
  const { data } = await http.get(createMapsRequest('place/autocomplete', query, phoneMapsKey));
  const { predictions = [] } = data as AutocompleteAnswer;
  return predictions.map(({ structured_formatting: { main_text, secondary_text = '' } }) => ({
    title: main_text,
    subtitle: secondary_text,
  }));
}

const getAddressCoordinates = (address: string) =>
  new Promise<LocationDetails>((resolve, reject) =>
    LDGeocodingProvider.geocodeAddress([address, '', '', '', ''], resolve, reject),
  ).then((place) => {
    if (!hasCoordinates(place)) throw new Error('The address lies nowhere');
    return place;
  });

/** Address suggestions while somebody types, and the place of the chosen one. */
export function useAddressAutocomplete() {
  const [addressSuggestions, setAddressSuggestions] = useState<readonly AddressPrediction[]>([]);
  const { run: predict, cancel } = useLatestCall(predictAddresses);
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(pause.current), []);

  function searchAddress(text: string) {
    clearTimeout(pause.current);
    cancel();
    const input = text.trim();
    if (input.length < SHORTEST_TEXT) {
      setAddressSuggestions([]);
      return;
    }
    pause.current = setTimeout(() => {
      predict(input)
        .then((found) => found && setAddressSuggestions(found))
        // Failed suggestions: people can still search for what they have typed.
        .catch(() => setAddressSuggestions([]));
    }, PAUSE);
  }

  return { addressSuggestions, searchAddress, getAddressCoordinates };
}
