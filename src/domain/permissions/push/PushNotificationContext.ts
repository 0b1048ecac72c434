import { createContext, useContext } from 'react';
import type { PermissionStatus } from '@/platform/permissionService';

export type PushIconVariant = 'BellOutlined' | 'NotificationsOutlined';

/** What the dialog before the phone's own question says. */
export interface PushDialogData {
  title: string;
  description?: string;
  iconVariant?: PushIconVariant;
  /** Runs when the dialog has left. */
  action: { label: string; onPress: () => void };
  /** Lets the person decline here; otherwise they decide in the phone's own question. */
  cancelable?: boolean;
  cancelableText?: string;
}

export interface PushNotificationPermission {
  /** "unavailable" until the phone has answered. */
  pushPermissionStatus: PermissionStatus;
  openPushPermissionDialog: (data: PushDialogData) => void;
  closePushPermissionDialog: () => void;
  /** Lets the phone ask, or opens its settings where it no longer does. */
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

/** Whether the app may send notifications, and the ways to be allowed to. */
export const usePushNotificationPermission = () => useContext(PushNotificationContext);
