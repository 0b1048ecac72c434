import { useFeatureGate } from '@/config/experiments/useExperiment';

/** Whether people may post events of their own. */
export const useLocalEventsPostFlowGate = () => ({
  isLocalEventPostFlowEnabled: useFeatureGate('local_event_post_flow').value,
});

/** Whether they may change them afterwards. */
export const useLocalEventEditFlowEnabled = () => ({
  localEventEditFlowEnabled: useFeatureGate('local_event_edit_flow').value,
});

/** Whether they have a list of them. */
export const useLocalEventManagementEnabled = () => ({
  localEventManagementEnabled: useFeatureGate('local_event_management').value,
});
