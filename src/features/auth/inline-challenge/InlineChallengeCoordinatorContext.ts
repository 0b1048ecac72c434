import { createContext, useContext } from 'react';
import { InlineChallengeContext } from '@/analytics/auth/authNames';
import { MfaType } from '@/graphql/generated/schema';

/** A way for a code to reach the person. */
export interface ChannelOption {
  type?: MfaType | null;
  /** Number or address, as much of it as may be shown. */
  redactedDisplayText?: string | null;
}

/** Ties a code to the request that sent it. */
export interface CodeReference {
  mfaReferenceId: string;
  mfaType: MfaType;
}

export interface InlineChallenge {
  challengeId: string;
  /** Why a code is asked for; only analytics read it. */
  challengeContext: string;
  phoneOption?: ChannelOption;
  emailOption?: ChannelOption;
  requestOTP: (mfaType: MfaType) => Promise<void>;
  /** Resolves once the code was right. */
  otpRequiredAction: (otp: string) => Promise<void>;
  validateCaptcha: (captchaToken: string) => Promise<boolean>;
  /** True if the flow was closed while something was sent: nothing may open or be said then. */
  hasLeft: () => boolean;
  close: () => void;
}

export const InlineChallengeCoordinatorContext = createContext<InlineChallenge>({
  challengeId: '',
  challengeContext: InlineChallengeContext.Login,
  emailOption: { type: MfaType.Email, redactedDisplayText: '' },
  requestOTP: async () => {},
  otpRequiredAction: async () => {},
  validateCaptcha: async () => false,
  hasLeft: () => false,
  close: () => undefined,
});

export const useInlineChallengeCoordination = () => useContext(InlineChallengeCoordinatorContext);
