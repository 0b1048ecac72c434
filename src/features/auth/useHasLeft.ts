import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

/**
 * Tells, once an answer has come, whether the screen that waited for it has been left. It stays mounted while it
 * slides away, and isn't focused while a question of the server covers it.
 */
export function useHasLeft() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const hasLeft = useRef(false);
  useEffect(
    () =>
      navigation.addListener('beforeRemove', () => {
        hasLeft.current = true;
      }),
    [navigation],
  );
  return () => hasLeft.current;
}
