import { useIntl } from 'react-intl';
import { AuthChannel } from '@/analytics/auth/authNames';
import { LdAnalyticsAuth } from '@/analytics/auth/LdAnalyticsAuth';
import { LdAnalyticsAuthShared } from '@/analytics/auth/LdAnalyticsAuthShared';
import { AUTH_ERROR_CODE } from '@/data/errors/errorCodes';
import { GraphGQLErrorParser } from '@/data/errors/GraphGQLErrorParser';
import { useAuth } from '@/domain/session/useAuth';
import { usePresentError } from '@/frame/usePresentError';
import {
  type SignUpWithEmailMutationVariables,
  useSignUpWithEmailMutation,
} from '@/graphql/generated/sign-in';
import { useHasLeft } from '@/navigation/useHasLeft';
import { formMessages as messages } from '../auth.messages';
import { useLeaveSignedIn } from '../useLeaveSignedIn';

export type NewAccount = SignUpWithEmailMutationVariables;

/** Creates an account, signs its owner in and leads on from there. Answers what to say under the fields. */
export function useSignUp() {
  const { formatMessage } = useIntl();
  const { handleSuccessfulAuth } = useAuth();
  const leaveSignedIn = useLeaveSignedIn();
  const [signUpWithEmail] = useSignUpWithEmailMutation({ fetchPolicy: 'no-cache' });
  const hasLeft = useHasLeft();
  const presentError = usePresentError();

  return async (account: NewAccount): Promise<Partial<NewAccount> | undefined> => {
    try {
      const { data } = await signUpWithEmail({ variables: account });
      if (hasLeft()) return undefined;
      await handleSuccessfulAuth(data.signUpWithEmail);
    } catch (error) {
      if (hasLeft()) return undefined;
      if (GraphGQLErrorParser(error).code === AUTH_ERROR_CODE.EMAIL_IN_USE) {
        return { email: formatMessage(messages.emailInUse) };
      }
      presentError({ error });
      return undefined;
    }
    LdAnalyticsAuth.trackSignUpWithEmail();
    LdAnalyticsAuthShared.trackUserRegistered(AuthChannel.Email);
    await leaveSignedIn();
    return undefined;
  };
}
