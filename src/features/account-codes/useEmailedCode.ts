import { useState } from 'react';
import { AuthScreen, AuthScreenElement } from '@/analytics/auth/authNames';
import { LdAnalyticsAuthShared } from '@/analytics/auth/LdAnalyticsAuthShared';
import { translate } from '@/config/texts/translate';
import { errorMessages } from '@/data/errors/errors.messages';
import { GraphGQLErrorParser } from '@/data/errors/GraphGQLErrorParser';
import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { useValidated } from '@/kit/native/validation/useValidated';
import { PhoneValidator } from '@/kit/native/validation/validators';
import { LDNavigation } from '@/navigation/LDNavigation';
import type { AccountChallenge } from '@/navigation/routes/accountChallenge';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useHasLeft } from '@/navigation/useHasLeft';
import { useEmailChallenge } from './useEmailChallenge';

const validators = [PhoneValidator];

/** The typed number, and the way on to the code. What the server says about a number goes with the next edit. */
export function useEmailedCode(challenge: AccountChallenge) {
  const { user, loading } = useCurrentUser();
  const [phoneNumber, setPhoneNumber] = useState('');
  const [refusal, setRefusal] = useState<string>();
  const { error: invalid, validate } = useValidated(validators);
  const sendCode = useEmailChallenge();
  const hasLeft = useHasLeft();

  const trackSend = (succeeded: boolean) =>
    LdAnalyticsAuthShared.trackOTPUiEventClick(
      AuthScreen.PhoneVerifyThroughEmail,
      AuthScreenElement.SendCode,
      challenge.context,
      succeeded,
    );

  const { run: send, loading: isSending } = useSingleAction(async () => {
    setRefusal(undefined);
    try {
      const mfaResponse = await sendCode(phoneNumber);
      trackSend(true);
      if (hasLeft()) return;
      LDNavigation.navigateToRoute(LDNavigableRoute.EmailChallenge, {
        ...challenge,
        mfaResponse,
        phoneNumber,
      });
    } catch (error) {
      trackSend(false);
      setRefusal(GraphGQLErrorParser(error).message ?? translate(errorMessages.description));
    }
  });

  return {
    phoneNumber,
    changePhoneNumber: (digits: string) => {
      setPhoneNumber(digits);
      setRefusal(undefined);
      validate(digits);
    },
    error: invalid ?? refusal,
    canSend: Boolean(user) && !loading && phoneNumber !== '' && !invalid,
    isSending,
    send,
  };
}
