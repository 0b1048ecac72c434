import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';
import { InlineChallengeContext } from '@/analytics/auth/authNames';
import { useHideSpinners } from '@/kit/native/status/useHideSpinners';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useHasLeft } from '@/navigation/useHasLeft';
import {
  type ChannelOption,
  type CodeReference,
  InlineChallengeCoordinatorContext,
} from './InlineChallengeCoordinatorContext';
import { useAuthenticatedCodes } from './useAuthenticatedCodes';
import { useChannels } from './useChannels';

/** Without the operations the code is for the signed-in user, whose request waits for it. */
export interface InlineChallengeParams {
  challengeId?: string;
  challengeContext?: string;
  phoneOption?: ChannelOption;
  emailOption?: ChannelOption;
  requestOTP?: (mfaType: CodeReference['mfaType']) => Promise<CodeReference>;
  otpRequiredAction?: (otp: string, reference: CodeReference) => Promise<void>;
  onOTPFlowCompleted?: () => void;
  onOTPFlowAborted?: () => void;
}

interface InlineChallengeCoordinatorProviderProps extends InlineChallengeParams {
  children: ReactNode;
}

/** Holds one run of the challenge. Whoever opened it hears of one outcome, when the flow is gone. */
export function InlineChallengeCoordinatorProvider({
  challengeId = '',
  challengeContext = InlineChallengeContext.Login,
  phoneOption,
  emailOption,
  requestOTP,
  otpRequiredAction,
  onOTPFlowCompleted,
  onOTPFlowAborted,
  children,
}: InlineChallengeCoordinatorProviderProps) {
  const codes = useAuthenticatedCodes(challengeId);
  const channels = useChannels({ phoneOption, emailOption, isSignedIn: !requestOTP });
  const hasLeft = useHasLeft();
  const closeFlow = useCloseScreen({ wholeFlow: true });
  const closeWithSignIn = useCloseScreen({ wholeFlow: true, count: 2 });
  const isPassed = useRef(false);
  /** Reference of the code sent last: only that code counts. */
  const reference = useRef<CodeReference>({ mfaReferenceId: '', mfaType: 'EMAIL' });
  useHideSpinners();

  const end = useEffectEvent(() => (isPassed.current ? onOTPFlowCompleted?.() : onOTPFlowAborted?.()));
  useEffect(() => () => end(), []);

  const challenge = {
    ...channels,
    challengeId,
    challengeContext,
    hasLeft,
    // The log-in form below closes too, once its code was right.
    close: () => (requestOTP && isPassed.current ? closeWithSignIn() : closeFlow()),
    validateCaptcha: codes.validateCaptcha,
    async requestOTP(mfaType: CodeReference['mfaType']) {
      reference.current = await (requestOTP ?? codes.request)(mfaType);
    },
    async otpRequiredAction(otp: string) {
      await (otpRequiredAction ?? codes.verify)(otp, reference.current);
      isPassed.current = !hasLeft();
    },
  };

  return <InlineChallengeCoordinatorContext value={challenge}>{children}</InlineChallengeCoordinatorContext>;
}
