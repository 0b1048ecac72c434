import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useIntl } from 'react-intl';
import { useAccountVerificationData } from '@/domain/account/useAccountVerificationData';
import { useAccountVerificationNavigation } from '@/domain/account/useAccountVerificationNavigation';
import { useLoadingState } from '@/kit/native/status/useLoadingState';
import { useStackNavigation } from '@/navigation/useStackNavigation';
import { enterCodeMessages as messages } from './enterCode.messages';

/**
 * Leads on from the right code: back to where a number was only changed, or else to what is still to be verified.
 * Waits while something covers the screen, such as the help centre, and does nothing once it was left.
 */
export function usePhoneVerified() {
  const { formatMessage } = useIntl();
  const navigation = useStackNavigation();
  const isFocused = useIsFocused();
  const { isAccountVerificationComplete } = useAccountVerificationData();
  const { navigateToAccountVerificationStatus } = useAccountVerificationNavigation();
  const { setSuccessful } = useLoadingState();
  const [next, setNext] = useState<'back' | 'status'>();

  const leave = useEffectEvent(() => {
    if (next === 'status') {
      navigateToAccountVerificationStatus({ verificationType: { type: 'phone', status: 'verified' } });
    } else {
      navigation.pop(2);
      setSuccessful(formatMessage(messages.verified));
    }
  });
  useEffect(() => {
    if (next && isFocused) leave();
  }, [next, isFocused]);

  // Decided now: the fresh record of the user will count the phone as verified.
  return () => setNext(isAccountVerificationComplete ? 'back' : 'status');
}
