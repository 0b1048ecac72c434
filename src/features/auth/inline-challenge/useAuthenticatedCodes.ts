import { translate } from '@/config/texts/translate';
import { createLocalApolloError } from '@/data/errors/createLocalApolloError';
import { GraphGQLErrorParser } from '@/data/errors/GraphGQLErrorParser';
import { REFUSED } from '@/data/links/refusedAnswerLink';
import {
  useRequestAuthenticatedOtpMutation,
  useValidateCaptchaMutation,
  useVerifyAuthenticatedOtpMutation,
} from '@/graphql/generated/challenges';
import type { MfaType } from '@/graphql/generated/schema';
import type { CodeReference } from './InlineChallengeCoordinatorContext';
import { inlineChallengeMessages as messages } from './inlineChallenge.messages';

const BAD_REQUEST = 400;

const wrongCode = () =>
  createLocalApolloError(
    { title: translate(messages.invalidCodeTitle), message: translate(messages.invalidCodeText) },
    BAD_REQUEST,
  );

/** The codes of a signed-in user. No answer enters the client's cache, which is shown and kept. */
export function useAuthenticatedCodes(challengeId: string) {
  const [requestCode] = useRequestAuthenticatedOtpMutation({ fetchPolicy: 'no-cache' });
  const [verifyCode] = useVerifyAuthenticatedOtpMutation({ fetchPolicy: 'no-cache' });
  const [validateCaptcha] = useValidateCaptchaMutation({ fetchPolicy: 'no-cache' });

  return {
    async request(mfaType: MfaType): Promise<CodeReference> {
      const { data } = await requestCode({ variables: { mfaType, challengeId } });
      return data.requestAuthenticatedOTP;
    },
    async verify(otp: string, { mfaReferenceId, mfaType }: CodeReference) {
      try {
        await verifyCode({ variables: { otp, mfaReferenceId, mfaType, challengeId } });
      } catch (error) {
        throw GraphGQLErrorParser(error).code === REFUSED ? wrongCode() : error;
      }
    },
    async validateCaptcha(captchaToken: string) {
      const { data } = await validateCaptcha({ variables: { captchaToken } });
      return data.validateCaptcha.valid;
    },
  };
}
