import { setLastFocusedSearchSessionId } from '@/config/headers/lastFocusedSearchSession';
import { useOnFocus } from '@/navigation/useOnFocus';

/** What somebody does next counts for the search that they look at now: later requests name it. */
export function useFocusedSearchSession(searchSessionId?: string) {
  useOnFocus(
    () => {
      if (searchSessionId) setLastFocusedSearchSessionId(searchSessionId);
    },
    undefined,
    searchSessionId,
  );
}
