import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { LDCommonNavs } from '@/navigation/LDCommonNavs';
import { useInlineChallengeCoordination } from './InlineChallengeCoordinatorContext';

const presentError = (error: unknown) => LDCommonNavs.presentError({ error });

/** One request at a time for a whole screen. Who has left hears nothing more of it. */
export function useChallengeAction() {
  const { hasLeft } = useInlineChallengeCoordination();
  return useSingleAction(
    async (action: () => Promise<void>, onFailure: (error: unknown) => void = presentError) => {
      try {
        await action();
      } catch (error) {
        if (!hasLeft()) onFailure(error);
      }
    },
  );
}
