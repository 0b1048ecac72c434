import { type AuthScreen, AuthScreenElement } from '@/analytics/auth/authNames';
import { LdAnalyticsAuthShared } from '@/analytics/auth/LdAnalyticsAuthShared';
import { removeNonNumericCharacters } from '@/config/format/phone';
import { PHONE_ERROR_CODE } from '@/data/errors/errorCodes';
import { GraphGQLErrorParser } from '@/data/errors/GraphGQLErrorParser';
import { usePresentError } from '@/frame/usePresentError';
import { useRefusal } from '@/kit/core/hooks/useRefusal';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import type { AccountChallenge, SentCode } from '@/navigation/routes/accountChallenge';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useHasLeft } from '@/navigation/useHasLeft';

/** Asks for the refused change again, with the code, and closes the flow once it was made. */
export function useConfirmChange(
  { mfaRequiredTask, onCompleted, context }: AccountChallenge,
  screen: AuthScreen,
  code: string,
) {
  const { refusal: error, refuse, forgetRefusal } = useRefusal(code);
  const closeFlow = useCloseScreen({ wholeFlow: true });
  const hasLeft = useHasLeft();
  const presentError = usePresentError();
  const trackVerify = (succeeded: boolean) =>
    LdAnalyticsAuthShared.trackOTPUiEventClick(screen, AuthScreenElement.VerifyPinCode, context, succeeded);

  const { run: verify, loading: isVerifying } = useSingleAction(async (sentCode: SentCode) => {
    const { mfaType, mfaReferenceId, userId } = sentCode;
    try {
      await mfaRequiredTask({ otp: removeNonNumericCharacters(code), mfaType, mfaReferenceId, userId });
    } catch (failure) {
      trackVerify(false);
      if (hasLeft()) return;
      const refusal = GraphGQLErrorParser(failure);
      if (refusal.code === PHONE_ERROR_CODE.INVALID_CODE) refuse(code, refusal.message);
      else presentError({ error: failure });
      return;
    }
    LdAnalyticsAuthShared.trackAccountChallengeEventSuccess(context);
    trackVerify(true);
    closeFlow();
    onCompleted();
  });

  return { verify, isVerifying, error, forgetError: forgetRefusal };
}
