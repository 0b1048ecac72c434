import { InlineChallengeContext } from '@/analytics/auth/authNames';
import { usePresentError } from '@/frame/usePresentError';
import {
  useMultifactorLoginMutation,
  useRequestMultifactorCodeMutation,
} from '@/graphql/generated/passwords';
import {
  type LoginWithEmailMutation,
  useLoginWithEmailMutation,
  useRequestLoginOtpMutation,
  useVerifyCurrentEmailMutation,
} from '@/graphql/generated/sign-in';
import { isOpen } from '@/navigation/isOpen';
import { LDNavigation } from '@/navigation/LDNavigation';
import { ConfirmCurrentEmailRoute } from '@/navigation/routes/account';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useHasLeft } from '@/navigation/useHasLeft';
import { randomUUID } from '@/platform/device/random';
import type { ConfirmCurrentEmailParams } from '../confirm-email/useConfirmationEmail';
import type { InlineChallengeParams } from '../inline-challenge/InlineChallengeCoordinatorProvider';
import { useAuthFlow } from '../useAuthFlow';
import { useLeaveSignedIn } from '../useLeaveSignedIn';
import type { MultiFactorAuthParams } from './MultiFactorAuth';
import { useBeginSession } from './useBeginSession';
import type { Credentials } from './useLogin';

type LoginAnswer = NonNullable<LoginWithEmailMutation['loginWithEmail']>;
type MfaOptions = Extract<LoginAnswer, { challengeId: unknown }>;

/**
 * Opens what a log-in asks for after the password. The screens get operations and not the password: route parameters
 * are kept and reported.
 */
export function useSecondStep() {
  const { originPayload, onSuccessfulAuth } = useAuthFlow();
  const leaveSignedIn = useLeaveSignedIn();
  const beginSession = useBeginSession();
  const hasLeft = useHasLeft();
  const [loginWithEmail] = useLoginWithEmailMutation({ fetchPolicy: 'no-cache' });
  const [requestCode] = useRequestLoginOtpMutation({ fetchPolicy: 'no-cache' });
  const [requestOlderCode] = useRequestMultifactorCodeMutation({ fetchPolicy: 'no-cache' });
  const [loginWithOlderCode] = useMultifactorLoginMutation({ fetchPolicy: 'no-cache' });
  const [sendConfirmation] = useVerifyCurrentEmailMutation({ fetchPolicy: 'no-cache' });
  const presentError = usePresentError();

  return {
    enterCode(credentials: Credentials, { challengeId: givenId, phoneOption, emailOption }: MfaOptions) {
      const challengeId = givenId || randomUUID();
      const params: InlineChallengeParams = {
        phoneOption: phoneOption ?? undefined,
        emailOption: emailOption ?? undefined,
        challengeContext: InlineChallengeContext.Login,
        challengeId,
        requestOTP: async (mfaType) => {
          const { data } = await requestCode({ variables: { ...credentials, mfaType } });
          return data.requestLoginOTP;
        },
        otpRequiredAction: async (mfaCode, { mfaReferenceId }) => {
          const variables = { ...credentials, mfaCode, mfaReferenceId, challengeId };
          const { data } = await loginWithEmail({ variables });
          if (isOpen(LDNavigableRoute.InlineChallengeStack)) await beginSession(data.loginWithEmail);
        },
        onOTPFlowCompleted: () => void leaveSignedIn(),
      };
      open(LDNavigableRoute.InlineChallengeStack, params);
    },

    /** The second step of accounts that haven't changed since older versions. */
    async enterOlderCode(credentials: Credentials) {
      const sendCode = async () => {
        const { data } = await requestOlderCode({ variables: credentials });
        return data.requestMultifactorCode;
      };
      try {
        const sentCode = await sendCode();
        if (hasLeft()) return;
        const params: MultiFactorAuthParams = {
          ...sentCode,
          originPayload,
          onSuccessfulAuth,
          sendCode,
          logIn: async (code) => {
            const { data } = await loginWithOlderCode({ variables: { ...credentials, ...code } });
            return data.multifactorLogin;
          },
        };
        open(LDNavigableRoute.AuthMultifactor, params);
      } catch (error) {
        if (!hasLeft()) presentError({ error });
      }
    },

    confirmEmail(credentials: Credentials, challengeId: string) {
      const params: ConfirmCurrentEmailParams = {
        confirmCurrentEmail: () => sendConfirmation({ variables: { ...credentials, challengeId } }),
        challengeContext: InlineChallengeContext.Login,
        challengeId,
      };
      open(ConfirmCurrentEmailRoute.ConfirmCurrentEmailLanding, params);
    },
  };
}

const open = (route: string, params: object) =>
  LDNavigation.performWhenAvailable(() => LDNavigation.navigateToRoute(route, params));
