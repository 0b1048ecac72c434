export interface CaptchaSolution {
  captchaToken: string;
  sessionId: string;
}

/** The routes that a request may need before it can end, each with its parameters. */
export interface RequestScreens {
  Captcha: {
    operationName: string;
    challengeId?: string;
    onSuccess(solution: CaptchaSolution): void;
    onFailure(): void;
  };
  InlineChallengeStack: {
    challengeContext: string;
    challengeId: string;
    onOTPFlowCompleted(): void;
    onOTPFlowAborted(): void;
  };
  ConfirmCurrentEmailLanding: {
    challengeContext: string;
    challengeId: string;
    onEmailSent(): void;
    onFlowAborted(): void;
  };
  InlineChallengeTryAgainDialog: { onAffirm(): void; onReject(): void };
  JwtTokenRefreshFailed: undefined;
}

/**
 * Handed in from above, as navigation lies over the data floor. Rejects if the screen can't be opened. `onGone` follows
 * once it is closed, whatever closed it, and after its own callbacks: one that failed calls none of them.
 */
export type OpenRequestScreen = <Route extends keyof RequestScreens>(
  route: Route,
  params: RequestScreens[Route],
  onGone?: () => void,
) => Promise<void>;
