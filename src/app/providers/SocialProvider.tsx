import { type PropsWithChildren, useEffect } from 'react';
import { LdAnalyticsDebug } from '@/data/errors/LdAnalyticsDebug';
import { signIn } from '@/platform/services/signIn';

/** Gets the sign-in through other services ready. */
export function SocialProvider({ children }: PropsWithChildren) {
  useEffect(() => {
    try {
      signIn.initialize();
    } catch (error) {
      LdAnalyticsDebug.logError(error, 'Facebook sdk initialization error');
    }
  }, []);
  return children;
}
