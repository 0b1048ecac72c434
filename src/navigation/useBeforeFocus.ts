import { NavigationContext } from '@react-navigation/native';
import { use, useEffectEvent, useLayoutEffect } from 'react';

/**
 * Runs `prepare` whenever people come back to a flow, before its screens hear that they are seen: an effect would be
 * later than theirs.
 */
export function useBeforeFocus(prepare: () => void) {
  const navigation = use(NavigationContext);
  const latest = useEffectEvent(prepare);
  useLayoutEffect(() => navigation?.addListener('focus', () => latest()), [navigation]);
}
