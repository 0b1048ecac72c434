import { useCurrentUser } from '@/domain/session/useCurrentUser';
import { useGenerateEmailMultifactorChallengeMutation } from '@/graphql/generated/account-details';

/** Has a code sent to the address of the account; resolves with what ties the code to the request. */
export function useEmailChallenge() {
  const userId = String(useCurrentUser().user?.id);
  const [generateChallenge] = useGenerateEmailMultifactorChallengeMutation({ fetchPolicy: 'no-cache' });
  return async (phoneNumber: string) => {
    const variables = { userId, countryCode: '1', phoneNumber, type: 'OTP' };
    return (await generateChallenge({ variables })).data.generateEmailMultifactorChallenge;
  };
}
