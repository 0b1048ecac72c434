import { FeedContentType } from '@/config/FeedContentType';
import { useRecentSearches } from '@/domain/search/useRecentSearches';
import { ServicesActionPath } from '@/navigation/routes/services';
import { Url } from '@/navigation/url/Url';

export const ServicesStorageKeys = { RecentSearches: 'recent_searches_services' } as const;

const SHOWN = 10;

export function useServicesRecentSearches() {
  const { recentSearches, saveRecentSearch, removeRecentSearch } = useRecentSearches(
    FeedContentType.Services,
    ServicesStorageKeys.RecentSearches,
  );
  return {
    recentSearches: recentSearches?.slice(0, SHOWN),
    saveServiceRecentSearch(label: string) {
      const actionPath = Url.create(ServicesActionPath.ServicesSearchFeed, { q: label });
      // The search goes on without being remembered.
      saveRecentSearch({ label, actionPath, type: FeedContentType.Services }).catch(() => undefined);
    },
    removeRecentSearch,
  };
}
