import { AuthScreen, AuthScreenElement } from '@/analytics/auth/authNames';
import { LdAnalyticsAuth } from '@/analytics/auth/LdAnalyticsAuth';
import { LdAnalyticsAuthShared } from '@/analytics/auth/LdAnalyticsAuthShared';
import { removeNonNumericCharacters } from '@/config/format/phone';
import { PHONE_ERROR_CODE } from '@/data/errors/errorCodes';
import { GraphGQLErrorParser } from '@/data/errors/GraphGQLErrorParser';
import { useAuth } from '@/domain/session/useAuth';
import { usePresentError } from '@/frame/usePresentError';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { useHasLeft } from '@/navigation/useHasLeft';
import { useLeaveSignedIn } from '../useLeaveSignedIn';
import type { MultiFactorAuthParams, SentCode } from './MultiFactorAuth';

const trackLogin = (succeeded: boolean) =>
  LdAnalyticsAuthShared.trackLoginUiEventClick(
    AuthScreen.EmailLogin,
    AuthScreenElement.Login,
    undefined,
    succeeded,
  );

/** Logs in with the code and leads on from there. `refuse` gets what to say under a wrong one. */
export function useMultiFactorLogin(
  logIn: MultiFactorAuthParams['logIn'],
  refuse: (code: string, message?: string) => void,
) {
  const { handleSuccessfulAuth } = useAuth();
  const leaveSignedIn = useLeaveSignedIn();
  const hasLeft = useHasLeft();
  const presentError = usePresentError();

  const { run: verify, loading: isVerifying } = useSingleAction(async (code: string, sentCode: SentCode) => {
    try {
      const session = await logIn({
        code: removeNonNumericCharacters(code),
        referenceId: sentCode.mfaReferenceId,
        type: sentCode.mfaType,
      });
      if (hasLeft()) return;
      await handleSuccessfulAuth(session);
    } catch (error) {
      if (hasLeft()) return;
      const refusal = GraphGQLErrorParser(error);
      if (refusal.code === PHONE_ERROR_CODE.INVALID_CODE) refuse(code, refusal.message);
      else presentError({ error });
      trackLogin(false);
      return;
    }
    LdAnalyticsAuth.trackLoginWithEmail();
    trackLogin(true);
    await leaveSignedIn();
  });

  return { verify, isVerifying };
}
