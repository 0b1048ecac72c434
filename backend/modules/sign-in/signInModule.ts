import { unauthenticated } from '../../errors';
import type { BackendModule } from '../../module';
import { captchas } from '../../session/captchas';
import { authenticate } from './accounts';
import { captchaPages } from './captchaPage';
import { closeAccount } from './closeAccount';
import { connectFacebook, federatedLogInInfo, logInWithProvider } from './federatedLogIn';
import { logInWithCode, logInWithEmail, sendLogInCode } from './logIn';
import { mailPages } from './mailPages';
import { changePassword, sendPasswordReset, setNewPassword } from './newPassword';
import { proveIdentity, sendProofCode } from './proof';
import { providerPages } from './providerPages';
import { sendConfirmation, signUpWithEmail } from './signUp';

/** Signing up, in and out, and whatever has to be proved on the way. */
export const signInModule: BackendModule = {
  name: 'sign-in',
  routes: [...mailPages, ...captchaPages, ...providerPages],
  resolvers: {
    Query: {
      federatedLoginInfo: (_, { data }, context) =>
        federatedLogInInfo(context, data.provider, data.clientType),
    },
    Mutation: {
      federatedLogin: (_, input, context) => logInWithProvider(context, input),
      connectFacebookAccount: (_, { data }, context) => {
        connectFacebook(context, data);
        return true;
      },

      signUpWithEmail: (_, input, context) => signUpWithEmail(context, input),

      loginWithEmail: (_, input, context) => logInWithEmail(context, input),
      requestLoginOTP: (_, input, context) => sendLogInCode(context, input, input.mfaType),

      requestMultifactorCode: (_, input, context) => sendLogInCode(context, input, 'PHONE'),
      multifactorLogin: (_, input, context) => logInWithCode(context, input, input.referenceId, input.code),

      jwtTokenRefresh: (_, { refreshToken }, { sessions }) => {
        const renewed = sessions.refresh(refreshToken);
        // The app tells an ended session from a lost connection by the number at the end.
        if (!renewed) throw unauthenticated('This session has ended: 401');
        return renewed;
      },
      /** Logging out also works for people who have just closed their account. */
      logout: (_, __, { sessions, sessionId }) => {
        if (!sessionId) throw unauthenticated();
        sessions.end(sessionId);
        return true;
      },
      selfDeactivate: (_, __, context) => {
        closeAccount(context, 'deactivated');
        return true;
      },
      selfDelete: (_, __, context) => {
        closeAccount(context, 'deleted');
        return true;
      },

      resetPassword: (_, { email }, context) => {
        sendPasswordReset(context, email);
        return true;
      },
      resetPasswordConfirm: async (_, input, context) => {
        await setNewPassword(context, input.confirmationToken, input.password);
        return true;
      },

      /** The password becomes the caller's, whoever the request names. */
      changePassword: async (_, { oldPassword, newPassword }, context) => {
        await changePassword(context, oldPassword, newPassword);
        return true;
      },

      verifyCurrentEmail: async (_, input, context) => {
        sendConfirmation(context, await authenticate(context.world, input));
        return true;
      },
      verifyCurrentEmailAuthenticated: (_, { challengeId }, context) => {
        sendConfirmation(context, context.requireUser(), challengeId);
        return true;
      },

      requestAuthenticatedOTP: (_, { mfaType }, context) => sendProofCode(context, mfaType),
      verifyAuthenticatedOTP: (_, input, context) => ({
        success: proveIdentity(context, input),
      }),

      validateCaptcha: (_, { captchaToken }, { world }) => ({
        valid: captchas(world).accept(captchaToken),
      }),
    },
  },
};
