import { LDNavigation } from '@/navigation/LDNavigation';
import { useCloseScreen } from '@/navigation/useCloseScreen';

/**
 * Closes a routed dialog and then lets the caller act on its answer: once, however often a button is pressed, and as
 * soon as the router takes moves again.
 */
export function useAnswerDialog() {
  const closeScreen = useCloseScreen({ wholeFlow: true });
  return (answer?: () => void) =>
    closeScreen(() => {
      if (answer) LDNavigation.performWhenAvailable(answer);
    });
}
