import { useEffect, useEffectEvent } from 'react';
import type { LocationDetails } from '@/domain/location/LocationDetails';
import { useSellerLocation } from '@/domain/selling/useSellerLocation';

/** Fills in a probable location of the item. */
export function useFallbackPostFlowLocation(
  hasValidLocation: boolean,
  handleNewLocation: (location: LocationDetails) => void,
) {
  const place = useSellerLocation();
  const fill = useEffectEvent(() => {
    if (place) handleNewLocation(place);
  });
  useEffect(() => {
    if (!hasValidLocation) fill();
  }, [hasValidLocation]);
}
