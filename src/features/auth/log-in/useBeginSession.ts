import { AuthChannel, AuthScreen, AuthScreenElement } from '@/analytics/auth/authNames';
import { LdAnalyticsAuth } from '@/analytics/auth/LdAnalyticsAuth';
import { LdAnalyticsAuthShared } from '@/analytics/auth/LdAnalyticsAuthShared';
import { useAuth } from '@/domain/session/useAuth';
import type { LoginWithEmailMutation } from '@/graphql/generated/sign-in';
import { useAuthFlow } from '../useAuthFlow';

/** Begins the session that a log-in by e-mail was answered with. Rejects if there is none. */
export function useBeginSession() {
  const { handleSuccessfulAuth } = useAuth();
  const { originScreenRoute } = useAuthFlow();
  return async (answer: LoginWithEmailMutation['loginWithEmail'] | undefined) => {
    await handleSuccessfulAuth(answer && 'jwtToken' in answer ? answer : null);
    LdAnalyticsAuth.trackLoginWithEmail();
    LdAnalyticsAuthShared.trackUserLoggedIn(AuthChannel.Email);
    const { EmailLogin } = AuthScreen;
    LdAnalyticsAuthShared.trackLoginUiEventClick(
      EmailLogin,
      AuthScreenElement.Login,
      originScreenRoute,
      true,
    );
  };
}
