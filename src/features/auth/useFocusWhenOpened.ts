import {
  type EventArg,
  type NavigationProp,
  type ParamListBase,
  useNavigation,
} from '@react-navigation/native';
import type { StackNavigationEventMap } from '@react-navigation/stack';
import { useEffect, useRef } from 'react';
import type { TextInputInstance } from 'react-native';
import { isTyping } from '@/platform/screen/isTyping';

/**
 * Puts the cursor into the first field, once the screen stands: a keyboard that opens before makes it jump. Who has
 * begun to type by then isn't interrupted.
 */
export function useFocusWhenOpened() {
  const navigation =
    useNavigation<NavigationProp<ParamListBase, string, undefined, never, object, StackNavigationEventMap>>();
  const inputRef = useRef<TextInputInstance>(null);

  useEffect(
    () =>
      navigation.addListener(
        'transitionEnd',
        ({ data }: EventArg<'transitionEnd', false, { closing: boolean }>) => {
          if (!data.closing && !isTyping()) inputRef.current?.focus();
        },
      ),
    [navigation],
  );
  return inputRef;
}
