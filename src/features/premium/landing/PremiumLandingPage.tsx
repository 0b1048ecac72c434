import { useState } from 'react';
import { useOnFocus } from '@/navigation/useOnFocus';
import { useHasAuthTokens } from '@/state/session/session';
import { PremiumLandingPageScreen, type PremiumWish } from './PremiumLandingPageScreen';
import { PremiumLandingPageUnauthenticatedScreen } from './PremiumLandingPageUnauthenticatedScreen';

/** The page of the membership. Who signs in from here goes on with what they were about to do. */
export function PremiumLandingPage() {
  const isSignedIn = useHasAuthTokens();
  const [wish, setWish] = useState<PremiumWish>();
  const forget = () => setWish(undefined);

  // The wish is forgotten when people come back without having signed in.
  useOnFocus(
    () => {
      if (!isSignedIn) forget();
    },
    undefined,
    isSignedIn,
  );

  return isSignedIn ? (
    <PremiumLandingPageScreen wish={wish} onWishTaken={forget} />
  ) : (
    <PremiumLandingPageUnauthenticatedScreen onWish={setWish} />
  );
}
