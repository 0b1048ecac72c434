import { useState } from 'react';
import { AuthChannel } from '@/analytics/auth/authNames';
import { AUTH_ERROR_CODE } from '@/data/errors/errorCodes';
import { GraphGQLErrorParser } from '@/data/errors/GraphGQLErrorParser';
import { LdAnalyticsDebug } from '@/data/errors/LdAnalyticsDebug';
import { FederatedProvider } from '@/domain/session/FederatedProvider';
import { useGetFederatedLoginInfo } from '@/domain/session/useGetFederatedLoginInfo';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import type { GetUserEmailParams } from '../sign-up/GetUserEmailScreen';
import { signInWithApple } from './signInWithApple';
import { type ProviderCallbacks, useFederatedLogin } from './useFederatedLogin';

interface Person {
  firstName?: string | null;
  lastName?: string | null;
  email?: string | null;
}

/** Apple tells name and address only once, and the server needs both to make an account. */
const describe = ({ firstName, lastName, email }: Person) =>
  firstName && email ? JSON.stringify({ name: { firstName, lastName: lastName ?? '' }, email }) : null;

export function useAppleLoginButton({ onSuccess, onError, onCancel }: ProviderCallbacks) {
  const getLoginInfo = useGetFederatedLoginInfo(FederatedProvider.Apple);
  const federatedLogin = useFederatedLogin(AuthChannel.Apple);
  const [isAskingForEmail, setIsAskingForEmail] = useState(false);

  /** Asks for name and address. Apple's proof stays here: route parameters are kept and reported. */
  function askForEmail(logIn: (person: Person) => Promise<void>) {
    setIsAskingForEmail(true);
    const params: GetUserEmailParams = {
      onUserInfoEntered: (name, email) => {
        setIsAskingForEmail(false);
        finish(() => logIn({ firstName: name, lastName: '', email }));
      },
      onAborted: () => {
        setIsAskingForEmail(false);
        onCancel();
      },
    };
    LDNavigation.performWhenAvailable(() =>
      LDNavigation.navigateToRoute(LDNavigableRoute.AuthGetUserEmail, params),
    );
  }

  const { run: finish, loading } = useSingleAction(async (step: () => Promise<void>) => {
    try {
      await step();
    } catch (error) {
      LdAnalyticsDebug.logError(error, 'Failed Apple login.');
      onError(error);
    }
  });

  const beginAppleSignIn = () =>
    finish(async () => {
      const info = await getLoginInfo();
      const { redirectUri, state } = info;
      const response = await signInWithApple(info);
      if (!response) return onCancel();
      const logIn = async (person: Person) => {
        const proof = { redirectUri, state, code: response.code, user: describe(person) };
        if (await federatedLogin(proof)) onSuccess();
      };
      try {
        await logIn(response);
      } catch (error) {
        if (GraphGQLErrorParser(error).code !== AUTH_ERROR_CODE.NO_EMAIL_PROVIDED) throw error;
        askForEmail(logIn);
      }
    });

  return { beginAppleSignIn, appleLoading: loading || isAskingForEmail };
}
