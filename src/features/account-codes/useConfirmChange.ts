import { useState } from 'react';
import { type AuthScreen, AuthScreenElement } from '@/analytics/auth/authNames';
import { LdAnalyticsAuthShared } from '@/analytics/auth/LdAnalyticsAuthShared';
import { removeNonNumericCharacters } from '@/config/format/phone';
import { PHONE_ERROR_CODE } from '@/data/errors/errorCodes';
import { GraphGQLErrorParser } from '@/data/errors/GraphGQLErrorParser';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import type { AccountChallenge, SentCode } from '@/navigation/routes/accountChallenge';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useHasLeft } from '@/navigation/useHasLeft';

/** Asks for the refused change again, with the code, and closes the flow once it was made. */
export function useConfirmChange(
  { mfaRequiredTask, onCompleted, context }: AccountChallenge,
  screen: AuthScreen,
) {
  const [error, setError] = useState<string>();
  const closeFlow = useCloseScreen({ wholeFlow: true });
  const hasLeft = useHasLeft();
  const trackVerify = (succeeded: boolean) =>
    LdAnalyticsAuthShared.trackOTPUiEventClick(screen, AuthScreenElement.VerifyPinCode, context, succeeded);

  const { run: verify, loading: isVerifying } = useSingleAction(async (code: string, sentCode: SentCode) => {
    setError(undefined);
    const { mfaType, mfaReferenceId, userId } = sentCode;
    try {
      await mfaRequiredTask({ otp: removeNonNumericCharacters(code), mfaType, mfaReferenceId, userId });
    } catch (failure) {
      trackVerify(false);
      if (hasLeft()) return;
      const refusal = GraphGQLErrorParser(failure);
      if (refusal.code === PHONE_ERROR_CODE.INVALID_CODE) setError(refusal.message);
      else LDCommonNavs.presentError({ error: failure });
      return;
    }
    LdAnalyticsAuthShared.trackAccountChallengeEventSuccess(context);
    trackVerify(true);
    closeFlow();
    onCompleted();
  });

  return { verify, isVerifying, error, forgetError: () => setError(undefined) };
}
