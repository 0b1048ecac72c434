import type { RequestContext } from '../../context';
import { unauthenticated } from '../../errors';
import type { BackendModule } from '../../module';
import { captchas } from '../../session/captchas';
import type { CodeChannel } from '../../session/oneTimeCodes';
import { authenticate, type Credentials } from './accounts';
import { captchaPages } from './captchaPage';
import { logInWithCode, logInWithEmail, sendLogInCode } from './logIn';
import { mailPages } from './mailPages';
import { type Proof, proveIdentity, sendProofCode } from './proof';
import { type SignUp, sendConfirmation, sendPasswordReset, signUpWithEmail } from './signUp';

type Challenge = { challengeId: string };

/** Signing up, in and out, and whatever has to be proved on the way. */
export const signInModule: BackendModule = {
  name: 'sign-in',
  routes: [...mailPages, ...captchaPages],
  resolvers: {
    Query: {
      channel: (_: unknown, __: unknown, { realtime, sessionId = '', requireUser }: RequestContext) =>
        realtime.tokens.createRequest(requireUser().id, sessionId),
    },
    Mutation: {
      loginWithEmail: (_: unknown, args: Parameters<typeof logInWithEmail>[1], context: RequestContext) =>
        logInWithEmail(context, args),
      requestLoginOTP: (_: unknown, args: Credentials & { mfaType: CodeChannel }, context: RequestContext) =>
        sendLogInCode(context, args, args.mfaType),
      requestMultifactorCode: (_: unknown, credentials: Credentials, context: RequestContext) =>
        sendLogInCode(context, credentials, 'PHONE'),
      multifactorLogin: (
        _: unknown,
        { code, referenceId, ...credentials }: Credentials & { code: string; referenceId: string },
        context: RequestContext,
      ) => logInWithCode(context, credentials, referenceId, code),
      signUpWithEmail: (_: unknown, args: SignUp, context: RequestContext) => signUpWithEmail(context, args),
      resetPassword: (_: unknown, { email }: { email: string }, context: RequestContext) => {
        sendPasswordReset(context, email);
        return true;
      },
      verifyCurrentEmail: (_: unknown, credentials: Credentials, context: RequestContext) => {
        sendConfirmation(context, authenticate(context.world, credentials));
        return true;
      },
      verifyCurrentEmailAuthenticated: (_: unknown, { challengeId }: Challenge, context: RequestContext) => {
        sendConfirmation(context, context.requireUser(), challengeId);
        return true;
      },
      requestAuthenticatedOTP: (_: unknown, { mfaType }: { mfaType: CodeChannel }, context: RequestContext) =>
        sendProofCode(context, mfaType),
      verifyAuthenticatedOTP: (_: unknown, proof: Proof, context: RequestContext) => ({
        success: proveIdentity(context, proof),
      }),
      validateCaptcha: (
        _: unknown,
        { captchaToken }: { captchaToken: string },
        { world }: RequestContext,
      ) => ({
        valid: captchas(world).accept(captchaToken),
      }),
      jwtTokenRefresh: (
        _: unknown,
        { refreshToken }: { refreshToken: string },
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
    },
  },
};
