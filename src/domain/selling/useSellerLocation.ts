import { useSearchLocation } from '@/state/useSearchLocation';
import { hasPlace, type LocationDetails } from '../location/LocationDetails';
import { useCurrentUser } from '../session/useCurrentUser';

/** Seller's location: people mostly sell from where they live, or else from where they look around. */
export function useSellerLocation(): LocationDetails | undefined {
  const { user } = useCurrentUser();
  const [searched] = useSearchLocation();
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
  return candidates.find((candidate) => candidate && hasPlace(candidate)) ?? undefined;
}
