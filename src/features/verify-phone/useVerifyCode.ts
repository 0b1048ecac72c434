import { useState } from 'react';
import { translate } from '@/config/texts/translate';
import { PHONE_ERROR_CODE } from '@/data/errors/errorCodes';
import { useAccountVerificationActions } from '@/domain/account/useAccountVerificationActions';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { OTP_INPUT_SIZE } from '@/kit/core/form/OTPInput';
import { useRefusal } from '@/kit/core/hooks/useRefusal';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { AccountRefreshSource } from '@/navigation/routes/AccountRefreshSource';
import type { AccountVerificationRoute } from '@/navigation/routes/account';
import type { ParamsOf } from '@/navigation/routes/route';
import { enterCodeMessages as messages } from './enterCode.messages';
import { useAccountVerificationAnalytics } from './useAccountVerificationAnalytics';
import { usePhoneVerified } from './usePhoneVerified';

export type SentCode = ParamsOf<typeof AccountVerificationRoute.EnterCode>;

/** The typed code on its way to the server, and new codes on theirs to the phone. */
export function useVerifyCode({ phoneNumber, challengeId, ...sent }: SentCode) {
  const [referenceId, setReferenceId] = useState(sent.referenceId);
  const [resends, setResends] = useState(0);
  const [code, setCode] = useState('');
  const { refusal: codeRefusal, refuse } = useRefusal(code);
  const [error, setError] = useState<unknown>();
  const { sendCode, verifyCode, loading } = useAccountVerificationActions();
  const { refetchUser } = useCurrentUser();
  const analytics = useAccountVerificationAnalytics();
  const leave = usePhoneVerified();

  const { run: verify } = useSingleAction(async (otp: string) => {
    const { error: refusal } = await verifyCode({ otp, phoneNumber, referenceId, challengeId });
    analytics.logVerifyCodeClick(!refusal);
    if (refusal?.code === PHONE_ERROR_CODE.INVALID_CODE) return refuse(otp, translate(messages.invalidCode));
    if (refusal) return setError(refusal.requestError);
    analytics.logPhoneVerifiedSuccess();
    leave();
    refetchUser(AccountRefreshSource.VERIFY_PHONE);
  });

  const { run: resend } = useSingleAction(async () => {
    const { referenceId: newReference, error: refusal } = await sendCode(phoneNumber);
    analytics.logResendCodeClick(!refusal);
    if (refusal) return setError(refusal.requestError);
    setReferenceId(newReference);
    // The old digits would only cost the new code an attempt.
    setCode('');
    setResends((count) => count + 1);
  });

  /** The last digit sends the code. */
  function changeCode(next: string) {
    if (next === code) return;
    setCode(next);
    if (next.length === OTP_INPUT_SIZE) verify(next);
  }

  return {
    code,
    changeCode,
    /** Key of the code field, which begins anew with each new code. */
    codeKey: resends,
    codeRefusal,
    error,
    forgetError: () => setError(undefined),
    verify: () => verify(code),
    resend: () => resend(),
    loading,
  };
}
