import type {
  MutationJwtTokenRefreshArgs,
  MutationLoginWithEmailArgs,
  MutationMultifactorLoginArgs,
  MutationRequestAuthenticatedOtpArgs,
  MutationRequestLoginOtpArgs,
  MutationRequestMultifactorCodeArgs,
  MutationResetPasswordArgs,
  MutationResetPasswordConfirmArgs,
  MutationSignUpWithEmailArgs,
  MutationValidateCaptchaArgs,
  MutationVerifyAuthenticatedOtpArgs,
  MutationVerifyCurrentEmailArgs,
  MutationVerifyCurrentEmailAuthenticatedArgs,
} from '@/graphql/generated/schema';
import type { RequestContext } from '../../context';
import { unauthenticated } from '../../errors';
import type { BackendModule } from '../../module';
import { captchas } from '../../session/captchas';
import { authenticate } from './accounts';
import { captchaPages } from './captchaPage';
import { logInWithCode, logInWithEmail, sendLogInCode } from './logIn';
import { mailPages } from './mailPages';
import { sendPasswordReset, setNewPassword } from './newPassword';
import { proveIdentity, sendProofCode } from './proof';
import { sendConfirmation, signUpWithEmail } from './signUp';

/** Signing up, in and out, and whatever has to be proved on the way. */
export const signInModule: BackendModule = {
  name: 'sign-in',
  routes: [...mailPages, ...captchaPages],
  resolvers: {
    Mutation: {
      signUpWithEmail: (_: unknown, input: MutationSignUpWithEmailArgs, context: RequestContext) =>
        signUpWithEmail(context, input),

      loginWithEmail: (_: unknown, input: MutationLoginWithEmailArgs, context: RequestContext) =>
        logInWithEmail(context, input),
      requestLoginOTP: (_: unknown, input: MutationRequestLoginOtpArgs, context: RequestContext) =>
        sendLogInCode(context, input, input.mfaType),

      requestMultifactorCode: (
        _: unknown,
        input: MutationRequestMultifactorCodeArgs,
        context: RequestContext,
      ) => sendLogInCode(context, input, 'PHONE'),
      multifactorLogin: (_: unknown, input: MutationMultifactorLoginArgs, context: RequestContext) =>
        logInWithCode(context, input, input.referenceId, input.code),

      jwtTokenRefresh: (
        _: unknown,
        { refreshToken }: MutationJwtTokenRefreshArgs,
        { sessions }: RequestContext,
      ) => {
        const renewed = sessions.refresh(refreshToken);
        // The app tells an ended session from a lost connection by the number at the end.
        if (!renewed) throw unauthenticated('This session has ended: 401');
        return renewed;
      },
      logout: (_: unknown, __: unknown, { sessions, sessionId, requireUser }: RequestContext) => {
        requireUser();
        if (sessionId) sessions.end(sessionId);
        return true;
      },

      resetPassword: (_: unknown, { email }: MutationResetPasswordArgs, context: RequestContext) => {
        sendPasswordReset(context, email);
        return true;
      },
      resetPasswordConfirm: (
        _: unknown,
        input: MutationResetPasswordConfirmArgs,
        context: RequestContext,
      ) => {
        setNewPassword(context, input.confirmationToken, input.password);
        return true;
      },

      verifyCurrentEmail: (_: unknown, input: MutationVerifyCurrentEmailArgs, context: RequestContext) => {
        sendConfirmation(context, authenticate(context.world, input));
        return true;
      },
      verifyCurrentEmailAuthenticated: (
        _: unknown,
        { challengeId }: MutationVerifyCurrentEmailAuthenticatedArgs,
        context: RequestContext,
      ) => {
        sendConfirmation(context, context.requireUser(), challengeId);
        return true;
      },

      requestAuthenticatedOTP: (
        _: unknown,
        { mfaType }: MutationRequestAuthenticatedOtpArgs,
        context: RequestContext,
      ) => sendProofCode(context, mfaType),
      verifyAuthenticatedOTP: (
        _: unknown,
        input: MutationVerifyAuthenticatedOtpArgs,
        context: RequestContext,
      ) => ({
        success: proveIdentity(context, input),
      }),

      validateCaptcha: (
        _: unknown,
        { captchaToken }: MutationValidateCaptchaArgs,
        { world }: RequestContext,
      ) => ({
        valid: captchas(world).accept(captchaToken),
      }),
    },
  },
};
