import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent } from 'react';

/** Logs each time that the screen comes into view, and as soon as the component stands on one that is. */
export function useFocusLog(log: () => void) {
  const latest = useEffectEvent(log);
  // An effect with another identity would log again.
  useFocusEffect(useCallback(() => latest(), []));
}
