import {
  hashExperimentationDeviceId,
  hashExperimentationUserId,
} from '@/config/experiments/hashExperimentationId';
import {
  useForceBucketForStatsigExperimentMutation,
  useRemoveForcedBucketForStatsigExperimentMutation,
} from '@/graphql/generated/experiments';
import { useDeviceId } from '@/state/device';
import { useAuthUserId } from '@/state/session/session';
import type { ExperimentSelection, Selections } from './selections';

/** Puts the person or, where an experiment isn't about people, the device into a group, or takes them out of it. */
export function useSendOverride(initial: Selections) {
  const userId = useAuthUserId();
  const deviceId = useDeviceId();
  const [force] = useForceBucketForStatsigExperimentMutation();
  const [remove] = useRemoveForcedBucketForStatsigExperimentMutation();

  return async ({ experimentId, idType, isForced, selectedVariant }: ExperimentSelection) => {
    const hashedId =
      idType === 'userID' && userId !== undefined
        ? await hashExperimentationUserId(String(userId))
        : await hashExperimentationDeviceId(deviceId ?? '');
    const groupId = (isForced ? selectedVariant : initial[experimentId]?.selectedVariant) ?? '';
    const variables = { input: { experimentId, hashedId, groupId } };
    await (isForced ? force({ variables }) : remove({ variables }));
  };
}
