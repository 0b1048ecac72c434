import { logEvent } from '@/analytics/logEvent';
import { LDSearchEventType } from '@/analytics/search/searchNames';

interface NoResults {
  screenName: string;
  searchSessionId: string;
}

export const useFeedNoResultsAnalytics = ({ screenName, searchSessionId }: NoResults) => ({
  trackNoResultsReturned: () =>
    logEvent(LDSearchEventType.NoResultsReturned, {
      search_session_id: searchSessionId,
      screen_name: screenName,
    }),
});
