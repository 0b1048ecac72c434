import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent } from 'react';

/**
 * Runs `onFocus` whenever the screen comes into sight, and `onBlur` when it is left, whether it stays open below
 * another one or not. Another `subject` counts as leaving and coming back.
 */
export function useOnFocus(onFocus?: () => void, onBlur?: () => void, subject?: string | number | boolean) {
  const enter = useEffectEvent(() => onFocus?.());
  const leave = useEffectEvent(() => onBlur?.());
  useFocusEffect(
    // The effect must keep its identity, or it would run at every render.
    useCallback(() => {
      enter();
      return () => leave();
    }, [subject]),
  );
}
