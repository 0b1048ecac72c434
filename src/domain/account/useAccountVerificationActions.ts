import { toNationalNumber } from '@/config/format/phone';
import { GraphGQLErrorParser } from '@/data/errors/GraphGQLErrorParser';
import { useFacebookConnect } from '@/domain/session/useFacebookConnect';
import { usePresentError } from '@/frame/usePresentError';
import {
  useChangePhoneNumberConfirmMutation,
  useChangePhoneNumberMutation,
  useVerifyLocationMutation,
} from '@/graphql/generated/account';
import type { VerificationItem } from '@/kit/features/verification/verificationKinds';
import { useOpenOnTop } from '@/navigation/useOpenOnTop';
import { useAccountVerificationNavigation } from './useAccountVerificationNavigation';

/** Only numbers of the United States can be verified. */
const COUNTRY_CODE = 1;

interface EnteredCode {
  otp: string;
  phoneNumber: string;
  referenceId: string;
  challengeId?: string;
}

function explain(requestError: unknown) {
  const { message, code } = GraphGQLErrorParser(requestError);
  return { message, code, requestError };
}

export type VerificationError = ReturnType<typeof explain>;

/** What people do to show who they are, and the way from each verification to its flow. */
export function useAccountVerificationActions() {
  // Codes and phone numbers stay out of the cache.
  const [change, changing] = useChangePhoneNumberMutation({ fetchPolicy: 'no-cache' });
  const [confirm, confirming] = useChangePhoneNumberConfirmMutation({ fetchPolicy: 'no-cache' });
  const [verifyPlace] = useVerifyLocationMutation();
  const openOnTop = useOpenOnTop();
  const presentError = usePresentError();
  const facebook = useFacebookConnect({ onError: (error) => presentError({ error }) });
  const navigation = useAccountVerificationNavigation();

  async function connectFacebook() {
    const { success } = await facebook.connectFacebook();
    if (!success) return;
    openOnTop(() =>
      navigation.navigateToAccountVerificationStatus({
        verificationType: { type: 'facebook', status: 'verified' },
      }),
    );
  }

  return {
    /** True while a code is sent or checked. */
    loading: changing.loading || confirming.loading,

    /** Never rejects. */
    async sendCode(phoneNumber: string): Promise<{ referenceId: string; error?: VerificationError }> {
      const variables = { phoneNumber: toNationalNumber(phoneNumber), countryCode: COUNTRY_CODE };
      try {
        const { data } = await change({ variables });
        return { referenceId: data?.changePhoneNumber?.referenceId ?? '' };
      } catch (error) {
        return { referenceId: '', error: explain(error) };
      }
    },

    /** Never rejects. */
    async verifyCode({ phoneNumber, ...code }: EnteredCode): Promise<{ error?: VerificationError }> {
      const variables = { ...code, phoneNumber: toNationalNumber(phoneNumber), countryCode: COUNTRY_CODE };
      try {
        await confirm({ variables });
        return {};
      } catch (error) {
        return { error: explain(error) };
      }
    },

    /** Confirms that the user is at the place of their profile. Rejects what the server refuses. */
    async verifyLocation() {
      await verifyPlace();
    },

    connectFacebook,

    handleVerificationClick({ type }: Pick<VerificationItem, 'type'>) {
      switch (type) {
        case 'email':
          navigation.navigateToEmailVerification();
          break;
        case 'facebook':
          connectFacebook().catch(() => undefined);
          break;
        case 'certalo':
          navigation.navigateToCertaloVerification();
          break;
        case 'photo':
          navigation.navigateToAddProfilePhoto();
          break;
        default:
          navigation.navigateToVerifyPhone();
      }
    },
  };
}
