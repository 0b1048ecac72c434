import { setLastFocusedSearchSessionId } from '@/config/headers/lastFocusedSearchSession';
import { useOnFocus } from '@/navigation/useOnFocus';

/** Search session: what somebody does next counts for the search that they look at now. */
export function useFocusedSearchSession(searchSessionId?: string) {
  useOnFocus(
    () => {
      if (searchSessionId) setLastFocusedSearchSessionId(searchSessionId);
    },
    undefined,
    searchSessionId,
  );
}
