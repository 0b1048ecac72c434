import { useEffect, useEffectEvent } from 'react';
import type { LocationDetails } from '@/domain/location/LocationDetails';
import { useSellerLocation } from '@/domain/selling/useSellerLocation';

/** Fills in where the item probably is. */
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
