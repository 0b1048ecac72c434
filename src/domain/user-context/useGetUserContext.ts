import { useWindowDimensions } from 'react-native';
import { useGetUserContextQuery } from '@/graphql/generated/app';
import { useAuthUserId, useHasAuthTokens } from '@/state/session/session';
import { useSearchLocation } from '@/state/useSearchLocation';

/** User context: what the server chooses to know about this person, at their place and with their screen. */
export function useGetUserContext() {
  const { width, height } = useWindowDimensions();
  const [location] = useSearchLocation();
  const hasAuthTokens = useHasAuthTokens();
  const userId = useAuthUserId();

  const isPlaceKnown = location?.lat && location.lon && location.zipcode;
  const searchLocation = isPlaceKnown && {
    latitude: location.lat,
    longitude: location.lon,
    zipcode: location.zipcode,
  };
  const { data, error } = useGetUserContextQuery({
    variables: { input: { viewportSize: { width, height }, ...(searchLocation && { searchLocation }) } },
    fetchPolicy: 'network-only',
    // Sessions whose user isn't known yet would be answered as nobody's.
    skip: hasAuthTokens && !userId,
  });
  return { data: data?.userContext?.userContext ?? undefined, error };
}
