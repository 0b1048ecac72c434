import { useState } from 'react';
import { AuthScreen, AuthScreenElement } from '@/analytics/auth/authNames';
import { LdAnalyticsAuthShared } from '@/analytics/auth/LdAnalyticsAuthShared';
import { GraphGQLErrorParser } from '@/data/errors/GraphGQLErrorParser';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { useRefusal } from '@/kit/core/hooks/useRefusal';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { useValidated } from '@/kit/native/validation/useValidated';
import { PhoneValidator } from '@/kit/native/validation/validators';
import { LDNavigation } from '@/navigation/LDNavigation';
import type { AccountChallenge } from '@/navigation/routes/accountChallenge';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useOpenOnTop } from '@/navigation/useOpenOnTop';
import { useEmailChallenge } from './useEmailChallenge';

const validators = [PhoneValidator];

/** The typed number, and the way on to the code. */
export function useEmailedCode(challenge: AccountChallenge) {
  const { user, loading } = useCurrentUser();
  const [phoneNumber, setPhoneNumber] = useState('');
  const { refusal, refuse } = useRefusal(phoneNumber);
  const { error: invalid, validate } = useValidated(validators);
  const sendCode = useEmailChallenge();
  const openOnTop = useOpenOnTop();

  const trackSend = (succeeded: boolean) =>
    LdAnalyticsAuthShared.trackOTPUiEventClick(
      AuthScreen.PhoneVerifyThroughEmail,
      AuthScreenElement.SendCode,
      challenge.context,
      succeeded,
    );

  const { run: send, loading: isSending } = useSingleAction(async () => {
    try {
      const mfaResponse = await sendCode(phoneNumber);
      trackSend(true);
      openOnTop(() =>
        LDNavigation.navigateToRoute(LDNavigableRoute.EmailChallenge, {
          ...challenge,
          mfaResponse,
          phoneNumber,
        }),
      );
    } catch (error) {
      trackSend(false);
      refuse(phoneNumber, GraphGQLErrorParser(error).message);
    }
  });

  return {
    phoneNumber,
    changePhoneNumber: (digits: string) => {
      setPhoneNumber(digits);
      validate(digits);
    },
    error: invalid ?? refusal,
    canSend: Boolean(user) && !loading && phoneNumber !== '' && !invalid,
    isSending,
    send,
  };
}
