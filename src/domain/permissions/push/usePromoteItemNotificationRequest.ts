import { PushPermissionRunnerKeys } from './pushPromptOccasions';
import { PROMOTE_PROMPT_TEXT } from './pushPrompts.messages';
import { usePushPromptWithCustomRunner } from './usePushPromptWithCustomRunner';

/** Asks for notifications after an item was promoted: buyers will write soon. */
export function usePromoteItemNotificationRequest() {
  const { showPromptIfPossible } = usePushPromptWithCustomRunner({ shouldCheckCooldown: true });
  return {
    requestPushNotificationPermission: (): void => {
      showPromptIfPossible({
        runnerKey: PushPermissionRunnerKeys.AfterItemPromotion,
        iconVariant: 'NotificationsOutlined',
        dialogText: PROMOTE_PROMPT_TEXT,
      });
    },
  };
}
