import { createContext, useContext } from 'react';
import type { PermissionStatus } from '@/platform/permissions/permissionService';

export type PushIconVariant = 'BellOutlined' | 'NotificationsOutlined';

/** Notification dialog, shown before the phone's own question: its texts and its button. */
export interface PushDialogData {
  title: string;
  description?: string;
  iconVariant?: PushIconVariant;
  /** The dialog's button; its `onPress` runs when the dialog has left. */
  action: { label: string; onPress: () => void };
  /** Cancelable dialogs let the person decline here; otherwise they decide in the phone's own question. */
  cancelable?: boolean;
  cancelableText?: string;
}

export interface PushNotificationPermission {
  /** Notification permission: "unavailable" until the phone has answered. */
  pushPermissionStatus: PermissionStatus;
  openPushPermissionDialog: (data: PushDialogData) => void;
  closePushPermissionDialog: () => void;
  /** Requests notifications: lets the phone ask, or opens its settings where it no longer does. */
  requestPushPermission: () => Promise<PermissionStatus>;
  setPushPermissionStatus: (status: PermissionStatus) => void;
}

export const PushNotificationContext = createContext<PushNotificationPermission>({
  pushPermissionStatus: 'unavailable',
  openPushPermissionDialog: () => undefined,
  closePushPermissionDialog: () => undefined,
  requestPushPermission: async () => 'unavailable',
  setPushPermissionStatus: () => undefined,
});

/** Notification permission: whether the app may send notifications, and the ways to be allowed to. */
export const usePushNotificationPermission = () => useContext(PushNotificationContext);
