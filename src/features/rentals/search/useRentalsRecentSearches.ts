import { FeedContentType } from '@/config/FeedContentType';
import { useProvideSearchQuery } from '@/domain/search/SearchQueryProvider';
import type { SearchSuggestion } from '@/domain/search/suggestions/SearchSuggestion';
import { useRecentSearches } from '@/domain/search/useRecentSearches';
import { LDNavigation } from '@/navigation/LDNavigation';
import { RentalsActionPath } from '@/navigation/routes/rentals';
import { Url } from '@/navigation/url/Url';
import { searchMessages as messages } from './search.messages';
import { useErrorToast } from './useErrorToast';

const RentalsStorageKeys = { RecentSearches: 'recent_searches_rentals' } as const;

/** Parameters with which the results are opened. */
export interface RentalsSearchParams {
  q?: string;
  /** The text that was looked up, where it says more than `q`. */
  address?: string;
  latitude: string;
  longitude: string;
  locationName?: string;
  userSearchId: string;
  query_source: string;
}

/** Places where people have looked for homes on this device. */
export function useRentalsRecentSearches() {
  const { query } = useProvideSearchQuery();
  const showError = useErrorToast();
  const {
    recentSearches = [],
    saveRecentSearch,
    removeRecentSearch,
  } = useRecentSearches(FeedContentType.Rentals, RentalsStorageKeys.RecentSearches);

  return {
    recentSearchesList: {
      testId: 'RentalsRecentSearchesList',
      items: recentSearches,
      query,
      onSelectionPress: ({ actionPath }: SearchSuggestion) =>
        void LDNavigation.navigateToActionPath(actionPath),
      onIconPress: (actionPath: string) =>
        void removeRecentSearch(actionPath).catch(() => showError(messages.errorRemovingRecentSearch)),
    },
    saveRentalsRecentSearch(params: RentalsSearchParams) {
      const { q, locationName } = params;
      const label = q || locationName;
      if (!label) return;
      const search = {
        type: FeedContentType.Rentals,
        label,
        subLabel: q ? locationName : undefined,
        actionPath: Url.create(RentalsActionPath.RentalsSearchFeed, { ...params }),
      };
      saveRecentSearch(search).catch(() => undefined);
    },
  };
}
