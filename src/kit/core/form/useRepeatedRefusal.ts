import { NavigationContext } from '@react-navigation/native';
import { use, useEffect } from 'react';
import { createListeners } from '@/platform/createListeners';
import { useAccessibility } from '../useAccessibility';

/** Time in which a press changes what it can change without the server. */
const SETTLED_MS = 500;

/** Hears of presses on the buttons that lead on. */
export const mainPresses = createListeners();

/** Has the screen reader say a refusal again when a press has changed nothing about it: those who see read it again. */
export function useRepeatedRefusal(text: string | false | null | undefined) {
  const { setMessage } = useAccessibility();
  const navigation = use(NavigationContext);
  useEffect(() => {
    if (!text) return;
    let timer: ReturnType<typeof setTimeout>;
    const repeat = () => {
      if (navigation?.isFocused() !== false) setMessage(text);
    };
    const stop = mainPresses.add(() => {
      clearTimeout(timer);
      timer = setTimeout(repeat, SETTLED_MS);
    });
    return () => {
      clearTimeout(timer);
      stop();
    };
  }, [text, navigation, setMessage]);
}
