import { PushPermissionRunnerKeys } from '@/domain/permissions/push/pushPromptOccasions';
import { PROMOTE_PROMPT_TEXT } from '@/domain/permissions/push/pushPrompts.messages';
import { usePushPromptWithCustomRunner } from '@/domain/permissions/push/usePushPromptWithCustomRunner';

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
