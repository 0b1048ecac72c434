import { FeedContentType } from '@/config/FeedContentType';
import { useRecentSearches } from '@/domain/search/useRecentSearches';
import { ModularFeedExplicitRoutes } from '@/graphql/generated/schema';
import { LocalEventsActionPath } from '@/navigation/routes/localEvents';
import { Url } from '@/navigation/url/Url';
import { useLocalEventsNavigation } from '../useLocalEventsNavigation';

export const LocalEventsStorageKeys = { RecentSearches: 'recent_searches_local_events' } as const;

interface EventsSearch {
  q: string;
  userSearchId?: string;
}

/** Searches for events; nothing happens without a text. */
export function useLocalEventsActions() {
  const { navigateToLocalEventsSearchFeed } = useLocalEventsNavigation();
  const { recentSearches, saveRecentSearch, removeRecentSearch } = useRecentSearches(
    FeedContentType.LocalEvents,
    LocalEventsStorageKeys.RecentSearches,
  );
  return {
    recentSearches,
    removeRecentSearch: (actionPath: string) => void removeRecentSearch(actionPath).catch(() => undefined),

    handleSubmitLocalEventsSearchBar(search: EventsSearch) {
      const q = search.q.trim();
      if (q) navigateToLocalEventsSearchFeed({ ...search, q });
    },

    handleSaveRecentSearch({ q }: EventsSearch) {
      const label = q.trim();
      if (!label) return;
      const actionPath = Url.create(LocalEventsActionPath.LocalEventsSearchFeed, {
        q: label,
        explicit_route: ModularFeedExplicitRoutes.LocalEvents,
      });
      // The search goes on without being remembered.
      saveRecentSearch({ label, actionPath, type: FeedContentType.LocalEvents }).catch(() => undefined);
    },
  };
}
