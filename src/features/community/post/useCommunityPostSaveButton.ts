import { useExperiment } from '@/config/experiments/useExperiment';

/** Whether questions can be saved. Who shows no button doesn't count as having met the experiment. */
export function useCommunityPostSaveButton({ shouldEval = true }: { shouldEval?: boolean } = {}) {
  const isSaveEnabled = useExperiment('loop_community', { disableExposureLog: !shouldEval }).get(
    'isSaveEnabled',
  );
  return { saveButtonEnabled: shouldEval && isSaveEnabled };
}
