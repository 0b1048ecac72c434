import { useIntl } from 'react-intl';
import { type PermissionStatus, permissionService } from '@/platform/permissions/permissionService';
import { updateFatigueCount } from '@/state/slices/pushNotificationPermissions';
import { useAppDispatch } from '@/state/store';
import { type PushIconVariant, usePushNotificationPermission } from './PushNotificationContext';
import { DEFAULT_PROMPT_TEXT, type PushPromptText } from './pushPrompts.messages';

export interface PushPromptOptions {
  iconVariant?: PushIconVariant;
  cancelable?: boolean;
  dialogText?: PushPromptText;
}

/** Notification requests. Each counts as one showing, so that nobody is asked again too soon. */
export function useRequestPushNotificationPermission() {
  const { formatMessage } = useIntl();
  const dispatch = useAppDispatch();
  const { pushPermissionStatus, openPushPermissionDialog, requestPushPermission, setPushPermissionStatus } =
    usePushNotificationPermission();

  /** Notification request that says first what notifications are good for. */
  function requestNotificationPermissionWithPrompt({
    iconVariant,
    cancelable,
    dialogText = DEFAULT_PROMPT_TEXT,
  }: PushPromptOptions = {}) {
    const { title, description, label, cancelableText } = dialogText;
    openPushPermissionDialog({
      title: formatMessage(title),
      description: description && formatMessage(description),
      iconVariant,
      cancelable,
      cancelableText: cancelableText && formatMessage(cancelableText),
      action: {
        label: formatMessage(label),
        onPress: () => {
          requestPushPermission().catch(() => undefined);
        },
      },
    });
    dispatch(updateFatigueCount());
  }

  /** Notification request for buttons that have said what notifications are good for. */
  async function requestNotificationPermissionWithOutPrompt(): Promise<PermissionStatus> {
    const status = await requestPushPermission();
    dispatch(updateFatigueCount());
    return status;
  }

  /** Notification request for people who have never been asked; rejects when the phone can't ask. */
  async function requestNotificationPermissionForFirstTime(): Promise<PermissionStatus> {
    const status = await permissionService.requestNotifications();
    setPushPermissionStatus(status);
    dispatch(updateFatigueCount());
    return status;
  }

  return {
    isOptedOut: pushPermissionStatus === 'blocked' || pushPermissionStatus === 'denied',
    requestNotificationPermissionWithPrompt,
    requestNotificationPermissionWithOutPrompt,
    requestNotificationPermissionForFirstTime,
  };
}
