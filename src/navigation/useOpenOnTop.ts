import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffectEvent, useRef } from 'react';
import { LDNavigation } from './LDNavigation';

/**
 * For what opens by itself once a request is done: not over something that was opened meanwhile, but when people are
 * back on the screen that asked, and never once they have left it.
 */
export function useOpenOnTop() {
  const navigation = useNavigation();
  const waiting = useRef<() => void>(undefined);

  const openOnTop = (open?: () => void) => {
    waiting.current = open ?? waiting.current;
    LDNavigation.performWhenAvailable(() => {
      if (!navigation.isFocused()) return;
      const next = waiting.current;
      waiting.current = undefined;
      next?.();
    });
  };
  const openWaiting = useEffectEvent(() => openOnTop());
  // The effect must keep its identity, or it would run at every render.
  useFocusEffect(useCallback(() => openWaiting(), []));
  return openOnTop;
}
