import type { CheckResult } from '@/platform/permissions/permissions';
import { LD_PERMISSIONS_STATUS, LD_PERMISSIONS_UI_EVENT } from './eventNames';
import { logEvent } from './logEvent';
import { ownNames, type ValueOf } from './ownNames';
import { AnalyticsActionType, AnalyticsElementType, buildUIEventParams } from './uiEvent';

export const PermissionsDialogueName = {
  Camera: 'CameraDialogue',
  PhotoGallery: 'PhotoGalleryDialogue',
  Location: 'LocationDialogue',
  Storage: 'StorageDialogue',
  Notification: 'NotificationDialogue',
  Calendar: 'CalendarDialogue',
} as const;
export type PermissionsDialogueName = ValueOf<typeof PermissionsDialogueName>;

export const PermissionsDialogueElements = ownNames('NotNow', 'Enable');
export type PermissionsDialogueElements = ValueOf<typeof PermissionsDialogueElements>;

export const PermissionsType = { Notifications: 'notifications' } as const;
export type PermissionsType = ValueOf<typeof PermissionsType>;

const logDialogue =
  (actionType: AnalyticsActionType) =>
  (dialogueName: PermissionsDialogueName, elementName: PermissionsDialogueElements): void =>
    logEvent(LD_PERMISSIONS_UI_EVENT, {
      ...buildUIEventParams(dialogueName, elementName, AnalyticsElementType.Button, actionType),
      origin_screen_name: '',
    });

export const LDAnalyticsPermissions = {
  logPermissionsDialogueShowEvent: logDialogue(AnalyticsActionType.Show),
  logPermissionsDialogueClickEvent: logDialogue(AnalyticsActionType.Click),
  logPermissionsStatus: (result: CheckResult, type: PermissionsType): void =>
    logEvent(LD_PERMISSIONS_STATUS, { permissions_type: type, permissions_enabled: result }),
};
