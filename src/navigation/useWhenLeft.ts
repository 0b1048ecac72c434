import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/**
 * Calls back when the screen is left for good. It stays mounted while it slides away, and loses the focus also to a
 * question that covers it.
 */
export function useWhenLeft(callback: () => void) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const onLeft = useEffectEvent(callback);
  useEffect(() => navigation.addListener('beforeRemove', () => onLeft()), [navigation]);
}
