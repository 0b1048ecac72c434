import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { LDNavigation } from './LDNavigation';

/**
 * For what opens by itself once a request is done: not over something that was opened meanwhile, but when people are
 * back on the screen that asked, and never once they have left it.
 */
export function useOpenOnTop() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const stopWaiting = useRef<() => void>(undefined);

  return function openOnTop(open: () => void) {
    LDNavigation.performWhenAvailable(() => {
      stopWaiting.current?.();
      stopWaiting.current = undefined;
      if (navigation.isFocused()) open();
      else stopWaiting.current = navigation.addListener('focus', () => openOnTop(open));
    });
  };
}
