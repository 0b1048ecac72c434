import { usePresentError } from '@/frame/usePresentError';
import { useKycMutation } from '@/graphql/generated/payments';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import { useHasLeft } from '@/navigation/useHasLeft';
import { IDENTITY_ERROR_CODE } from '@/platform/services/cardErrors';
import type { IdentityRecord } from '@/platform/services/cardProcessor';
import { tokenizeUserKYC } from '../tokenize';
import { navigateInfoNeeded } from './navigateInfoNeeded';

export type IdentityStep = 'kyc1' | 'kyc2' | 'kyc3';

const isUnreadable = (error: unknown) =>
  error instanceof Error && 'code' in error && error.code === IDENTITY_ERROR_CODE;

/** Hands over what a step has asked for, and goes on to the next one. What was typed never leaves the phone. */
export function useCollectKYC() {
  const [update] = useKycMutation({ fetchPolicy: 'no-cache' });
  const closeFlow = useCloseScreen({ wholeFlow: true });
  const hasLeft = useHasLeft();
  const presentError = usePresentError();

  const { run: collectKYC, loading } = useSingleAction(
    async (identity: IdentityRecord, type: IdentityStep) => {
      try {
        const token = await tokenizeUserKYC(identity);
        const { data } = await update({ variables: { token, kycType: type } });
        if (!hasLeft()) navigateInfoNeeded(data.kyc, closeFlow, type);
      } catch (error) {
        // The card processor's own words help nobody.
        presentError(isUnreadable(error) ? {} : { error });
      }
    },
  );

  return { collectKYC, loading };
}
