import { useFeatureGate } from '@/config/experiments/useExperiment';

/** Posting local events: whether people may. */
export const useLocalEventsPostFlowGate = () => ({
  isLocalEventPostFlowEnabled: useFeatureGate('local_event_post_flow').value,
});

/** Editing local events: whether people may change their own. */
export const useLocalEventEditFlowEnabled = () => ({
  localEventEditFlowEnabled: useFeatureGate('local_event_edit_flow').value,
});

/** Managing local events: whether people have a list of their own. */
export const useLocalEventManagementEnabled = () => ({
  localEventManagementEnabled: useFeatureGate('local_event_management').value,
});
