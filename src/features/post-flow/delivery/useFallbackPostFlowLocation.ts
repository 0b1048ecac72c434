import { useEffect, useEffectEvent } from 'react';
import type { LocationDetails } from '@/domain/location/LocationDetails';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { useSearchLocation } from '@/state/useSearchLocation';
import { hasPlace } from '../validation/usePostFlowValidators';

/** People mostly sell from where they live, or else from where they look around. */
export function useFallbackPostFlowLocation(
  hasValidLocation: boolean,
  handleNewLocation: (location: LocationDetails) => void,
) {
  const { user } = useCurrentUser();
  const [searched] = useSearchLocation();

  const fill = useEffectEvent(() => {
    const home = user?.profile?.location;
    const candidates: (LocationDetails | null | undefined)[] = [
      home && {
        locationName: home.name ?? undefined,
        lat: home.latitude ? Number(home.latitude) : undefined,
        lon: home.longitude ? Number(home.longitude) : undefined,
        didUseGPS: true,
      },
      searched,
    ];
    const place = candidates.find((candidate) => candidate && hasPlace(candidate));
    if (place) handleNewLocation(place);
  });
  useEffect(() => {
    if (!hasValidLocation) fill();
  }, [hasValidLocation]);
}
