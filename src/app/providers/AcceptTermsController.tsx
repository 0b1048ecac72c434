import { type PropsWithChildren, useEffect } from 'react';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { isOpen } from '@/navigation/isOpen';
import { LDNavigation } from '@/navigation/LDNavigation';
import { navigationRef } from '@/navigation/navigationRef';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';

/** Sign-in screens close themselves at the end, and would close the terms instead if these lay on top. */
const isSigningIn = () => isOpen(LDNavigableRoute.AuthStack, LDNavigableRoute.InlineChallengeStack);

const openTerms = () => {
  LDNavigation.navigateToRoute(LDNavigableRoute.AcceptTermsOfService);
};

/** Asks people who haven't accepted the terms in force to do so, each time that their record still says so. */
export function AcceptTermsController({ children }: PropsWithChildren) {
  const { user } = useCurrentUser();

  useEffect(() => {
    if (user?.account?.isTermsAccepted !== false) return undefined;
    const openUnlessSigningIn = () => {
      if (isSigningIn()) return;
      stop();
      LDNavigation.performWhenAvailable(openTerms);
    };
    const stop = navigationRef.addListener('state', openUnlessSigningIn);
    openUnlessSigningIn();
    return stop;
  }, [user]);

  return children;
}
