import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useHasAuthTokens } from '@/state/session/session';
import { PremiumLandingPageScreen } from './PremiumLandingPageScreen';
import { PremiumLandingPageUnauthenticatedScreen } from './PremiumLandingPageUnauthenticatedScreen';

/** The page of the membership. Who signs in from here goes on with what they were about to buy. */
export function PremiumLandingPage() {
  const isSignedIn = useHasAuthTokens();
  const [shouldSubscribe, setShouldSubscribe] = useState(false);
  const forget = useCallback(() => setShouldSubscribe(false), []);

  // Back without having signed in.
  useFocusEffect(
    useCallback(() => {
      if (!isSignedIn) forget();
    }, [isSignedIn, forget]),
  );

  return isSignedIn ? (
    <PremiumLandingPageScreen shouldSubscribe={shouldSubscribe} onSubscribing={forget} />
  ) : (
    <PremiumLandingPageUnauthenticatedScreen onSubscribe={() => setShouldSubscribe(true)} />
  );
}
