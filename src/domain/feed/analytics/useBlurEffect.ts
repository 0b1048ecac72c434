import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent } from 'react';

/** Runs when the screen is left, whether it stays open below another one or not. */
export function useBlurEffect(onBlur: () => void) {
  const blur = useEffectEvent(onBlur);
  // The effect must keep its identity, or it would end at every render.
  useFocusEffect(useCallback(() => () => blur(), []));
}
