import { useState } from 'react';
import { useOnFocus } from '@/navigation/useOnFocus';
import { useHasAuthTokens } from '@/state/session/session';
import { PremiumLandingPageScreen } from './PremiumLandingPageScreen';
import { PremiumLandingPageUnauthenticatedScreen } from './PremiumLandingPageUnauthenticatedScreen';

/** The page of the membership. Who signs in from here goes on with what they were about to buy. */
export function PremiumLandingPage() {
  const isSignedIn = useHasAuthTokens();
  const [shouldSubscribe, setShouldSubscribe] = useState(false);
  const forget = () => setShouldSubscribe(false);

  // The wish to subscribe is forgotten when people come back without having signed in.
  useOnFocus(
    () => {
      if (!isSignedIn) forget();
    },
    undefined,
    isSignedIn,
  );

  return isSignedIn ? (
    <PremiumLandingPageScreen shouldSubscribe={shouldSubscribe} onSubscribing={forget} />
  ) : (
    <PremiumLandingPageUnauthenticatedScreen onSubscribe={() => setShouldSubscribe(true)} />
  );
}
