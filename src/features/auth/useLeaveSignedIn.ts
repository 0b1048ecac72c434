import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useHasLeft } from '@/navigation/useHasLeft';
import { useOpenOnTop } from '@/navigation/useOpenOnTop';
import { handleSuccessfulLogin } from './handleSuccessfulLogin';
import { useAuthFlow } from './useAuthFlow';

/**
 * Closes the sign-in and goes on with what it was asked for. Who reads the terms or a message above it meanwhile isn't
 * disturbed: it closes when they are back. Resolves when it has closed.
 */
export function useLeaveSignedIn() {
  const { originPayload, onSuccessfulAuth } = useAuthFlow();
  const hasLeft = useHasLeft();
  const openOnTop = useOpenOnTop();

  return () =>
    new Promise<void>((resolve) => {
      const leave = () => {
        try {
          handleSuccessfulLogin(originPayload, onSuccessfulAuth, hasLeft());
        } catch {
          LDNavigation.navigateToRoute(LDNavigableRoute.Account);
        }
        resolve();
      };
      // A second step above may have closed the sign-in along with itself.
      LDNavigation.performWhenAvailable(() => (hasLeft() ? leave() : openOnTop(leave)));
    });
}
