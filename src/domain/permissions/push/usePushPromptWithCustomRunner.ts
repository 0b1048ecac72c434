import { countAsInterruption } from '@/frame/interrupt';
import { LDRunner, type RunPolicy } from '@/state/runner/LDRunner';
import { PUSH_NOTIFICATION_PERMISSIONS_RUNNER_KEY } from '@/state/storage/storageKeys';
import { PUSH_NOTIFICATION_PERMISSIONS_PROMPT_CONDITIONS } from './pushPromptOccasions';
import { usePushPromptFatigue } from './usePushPromptFatigue';
import {
  type PushPromptOptions,
  useRequestPushNotificationPermission,
} from './useRequestPushNotificationPermission';

export interface PushPromptOccasion extends PushPromptOptions {
  /** Runner key: one of `PushPermissionRunnerKeys`, or a key of the caller's own. */
  runnerKey: string;
  runnerConditions?: RunPolicy;
  /** Network check: the server's word on whether to ask. */
  checkNetworkCall?: () => Promise<boolean> | boolean;
  /** Experiment check: called last, so that only people who would be asked count as part of it. */
  checkAndLogExperiment?: () => boolean;
}

interface Config {
  /** Cooldown: leaves people in peace who were asked lately on whatever occasion. */
  shouldCheckCooldown?: boolean;
}

/** Notification prompt at a useful moment: only for people who have them off, and not too often. */
export function usePushPromptWithCustomRunner({ shouldCheckCooldown = false }: Config = {}) {
  const { isOptedOut, requestNotificationPermissionWithPrompt } = useRequestPushNotificationPermission();
  const { checkIfUserIsOnCooldown } = usePushPromptFatigue();

  /** Answers whether the dialog was opened. If something speaks against it, no attempt counts. */
  async function showPromptIfPossible({
    runnerKey,
    runnerConditions = { maxRuns: 1 },
    checkNetworkCall = () => true,
    checkAndLogExperiment = () => true,
    ...prompt
  }: PushPromptOccasion): Promise<boolean> {
    const runner = LDRunner(runnerKey);
    try {
      if (!(await runner.willRunFunc(runnerConditions)) || !isOptedOut) return false;
      if (shouldCheckCooldown && checkIfUserIsOnCooldown()) return false;
      if (!(await checkNetworkCall()) || !checkAndLogExperiment()) return false;
      return await runner.runFunc(runnerConditions, () => {
        countAsInterruption();
        requestNotificationPermissionWithPrompt(prompt);
      });
    } catch {
      return false;
    }
  }

  return {
    showPromptIfPossible,
    /** Notification prompt for occasions without a record of their own. */
    presentPushPrimerPromptIfNeeded: (): Promise<boolean> =>
      showPromptIfPossible({
        runnerKey: PUSH_NOTIFICATION_PERMISSIONS_RUNNER_KEY,
        runnerConditions: PUSH_NOTIFICATION_PERMISSIONS_PROMPT_CONDITIONS,
        iconVariant: 'NotificationsOutlined',
      }),
  };
}
