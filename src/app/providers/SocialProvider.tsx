import { type PropsWithChildren, useEffect } from 'react';
import { LdAnalyticsDebug } from '@/data/errors/LdAnalyticsDebug';
import { facebookLogin } from '@/platform/services/signInFacebook';

/** Gets the sign-in through other services ready. */
export function SocialProvider({ children }: PropsWithChildren) {
  useEffect(() => {
    facebookLogin
      .initialize()
      .catch((error) => LdAnalyticsDebug.logError(error, 'Facebook sdk initialization error'));
  }, []);
  return children;
}
