import { useNearYouQuery } from '@/graphql/generated/near-you';
import { useSearchLocation } from '@/state/useSearchLocation';

/** Items sold or saved by people around, and their searches. Whatever can't be loaded is left out. */
export function useSellerTutorialDynamicContent() {
  const [location] = useSearchLocation();
  const place = { zipcode: location?.zipcode ?? '' };
  const { data, loading } = useNearYouQuery({
    variables: { soldInput: place, savedInput: place, searchedInput: place },
    skip: !place.zipcode,
    fetchPolicy: 'cache-and-network',
    errorPolicy: 'all',
  });
  return {
    loading: loading && !data,
    soldTiles: data?.recentlySoldNearYou?.listings ?? [],
    savedTiles: data?.recentlySavedNearYou?.listings ?? [],
    searchTerms: data?.recentlySearchedNearYou?.terms ?? [],
  };
}

export type NearYouTile = ReturnType<typeof useSellerTutorialDynamicContent>['soldTiles'][number];
