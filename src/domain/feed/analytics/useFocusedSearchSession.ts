import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { setLastFocusedSearchSessionId } from '@/config/headers/lastFocusedSearchSession';

/** What somebody does next counts for the search that they look at now: later requests name it. */
export function useFocusedSearchSession(searchSessionId?: string) {
  // The effect must keep its identity, or it would run at every render.
  const remember = useCallback(() => {
    if (searchSessionId) setLastFocusedSearchSessionId(searchSessionId);
  }, [searchSessionId]);
  useFocusEffect(remember);
}
