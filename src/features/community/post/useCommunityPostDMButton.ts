import { useFeatureGate } from '@/config/experiments/useExperiment';

/** Whether people can write to the authors of posts. Cards without the button don't count as having met the gate. */
export const useCommunityPostDMButton = (shouldEval = true): boolean =>
  useFeatureGate('comms_embedded_ably_badge_count', { disableExposureLog: !shouldEval }).value && shouldEval;
