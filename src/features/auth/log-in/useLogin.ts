import { useIntl } from 'react-intl';
import { AuthScreen, AuthScreenElement } from '@/analytics/auth/authNames';
import { LdAnalyticsAuthShared } from '@/analytics/auth/LdAnalyticsAuthShared';
import { AUTH_ERROR_CODE } from '@/data/errors/errorCodes';
import { GraphGQLErrorParser } from '@/data/errors/GraphGQLErrorParser';
import { usePresentError } from '@/frame/usePresentError';
import { useLoginWithEmailMutation } from '@/graphql/generated/sign-in';
import { useHasLeft } from '@/navigation/useHasLeft';
import { formMessages as messages } from '../auth.messages';
import { useLeaveSignedIn } from '../useLeaveSignedIn';
import { useBeginSession } from './useBeginSession';
import { useSecondStep } from './useSecondStep';

export interface Credentials {
  email: string;
  password: string;
}

const { EmailLogin } = AuthScreen;
const { Login, LoginFailedGotIt, LoginFailedPopup } = AuthScreenElement;
const { trackLoginUiEventClick, trackLoginUiEventShow } = LdAnalyticsAuthShared;

/** Logs in and leads on from there. Answers what to say under the fields. */
export function useLogin() {
  const { formatMessage } = useIntl();
  const leaveSignedIn = useLeaveSignedIn();
  const [loginWithEmail] = useLoginWithEmailMutation({ fetchPolicy: 'no-cache' });
  const beginSession = useBeginSession();
  const { enterCode, enterOlderCode, confirmEmail } = useSecondStep();
  const hasLeft = useHasLeft();
  const presentError = usePresentError();

  async function onFailure(error: unknown, credentials: Credentials) {
    const { code, challengeId = '' } = GraphGQLErrorParser(error);
    if (code === AUTH_ERROR_CODE.MFA_REQUIRED) return enterOlderCode(credentials);
    if (code === AUTH_ERROR_CODE.EMAIL_VERIFICATION_REQUIRED) return confirmEmail(credentials, challengeId);
    if (code === AUTH_ERROR_CODE.ACCOUNT_DELETED) {
      trackLoginUiEventShow(EmailLogin, LoginFailedPopup);
      trackLoginUiEventShow(EmailLogin, LoginFailedGotIt);
      const onDismiss = () => trackLoginUiEventClick(EmailLogin, LoginFailedGotIt, undefined, false);
      presentError({ error, onDismiss });
    } else if (code !== AUTH_ERROR_CODE.INVALID_CREDENTIALS) presentError({ error });
    trackLoginUiEventClick(EmailLogin, Login, undefined, false);
  }

  return async (credentials: Credentials): Promise<Partial<Credentials> | undefined> => {
    try {
      const { data } = await loginWithEmail({ variables: credentials });
      if (hasLeft()) return undefined;
      const answer = data.loginWithEmail;
      if ('challengeId' in answer) {
        enterCode(credentials, answer);
        return undefined;
      }
      await beginSession(answer);
    } catch (error) {
      if (hasLeft()) return undefined;
      await onFailure(error, credentials);
      if (GraphGQLErrorParser(error).code !== AUTH_ERROR_CODE.INVALID_CREDENTIALS) return undefined;
      const message = formatMessage(messages.wrongCredentials);
      return { email: message, password: message };
    }
    await leaveSignedIn();
    return undefined;
  };
}
