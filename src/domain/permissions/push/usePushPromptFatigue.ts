import { useStore } from 'react-redux';
import {
  FATIGUE_LOGIC_DEFAULT_VALUES,
  selectPushNotificationFatigueState,
} from '@/state/slices/pushNotificationPermissions';
import type { RootState } from '@/state/store';

/** Prompt fatigue: whether somebody was asked for notifications so lately that they are left in peace. */
export function usePushPromptFatigue() {
  const store = useStore<RootState>();

  return {
    checkIfUserIsOnCooldown: (): boolean => {
      const { lastShown, numberOfTimesShown, seenLimit, smallCooldown, bigCooldown } = {
        ...FATIGUE_LOGIC_DEFAULT_VALUES,
        ...selectPushNotificationFatigueState(store.getState()),
      };
      if (!lastShown) return false;
      return Date.now() - lastShown < (numberOfTimesShown <= seenLimit ? smallCooldown : bigCooldown);
    },
  };
}
