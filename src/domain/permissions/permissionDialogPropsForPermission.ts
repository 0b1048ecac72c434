import type { MessageDescriptor } from 'react-intl';
import { PermissionsDialogueName } from '@/analytics/LDAnalyticsPermissions';
import { translate } from '@/config/texts/translate';
import type { PermissionDialogParams } from '@/frame/dialogs/LDPermissionDialog';
import { BellOutlined } from '@/kit/core/icons/BellOutlined';
import { LDCameraOutline } from '@/kit/native/icons/LDCameraOutline';
import { LDLocationPinOutline } from '@/kit/native/icons/LDLocationPinOutline';
import { LDNotificationOutline } from '@/kit/native/icons/LDNotificationOutline';
import { LDPermission } from '@/platform/permissions/permissions';
import { primerMessages as primer, settingsMessages as settings } from './permissions.messages';

/** Dialog texts, said in place of the dialog's own as far as they aren't empty. */
export interface PermissionDialogTexts {
  title?: string;
  prompt?: string;
  affirmText?: string;
}

interface DialogMessages {
  title: MessageDescriptor;
  prompt: MessageDescriptor;
  affirmText?: MessageDescriptor;
}

/** Permissions that people are asked for in a dialog. The others have no texts. */
type AskedPermission = Exclude<LDPermission, LDPermission.Location | LDPermission.Calendar>;
type DialogTable = Record<AskedPermission, DialogMessages>;

const { Camera, PhotoGallery, Storage, LocationPost, LocationMeetup, LocationUser, LocationSearch } =
  LDPermission;

const photos = { title: primer.photosTitle, prompt: primer.photosPrompt };
const location = { title: primer.locationTitle, prompt: primer.locationPrompt };

/** Primer texts: what a permission is for, said before the phone asks. */
export const PERMISSION_PRIMER_KEYS: DialogTable = {
  [Camera]: { title: primer.cameraTitle, prompt: primer.cameraPrompt },
  [PhotoGallery]: photos,
  [Storage]: photos,
  [LocationPost]: { title: primer.locationPostTitle, prompt: primer.locationPostPrompt },
  [LocationMeetup]: { title: primer.locationMeetupTitle, prompt: primer.locationMeetupPrompt },
  [LocationUser]: location,
  [LocationSearch]: location,
  [LDPermission.Notification]: {
    title: primer.notificationsTitle,
    prompt: primer.notificationsPrompt,
    affirmText: primer.notificationsAffirm,
  },
};

const affirmText = settings.openSettings;
const blockedPhotos = { title: settings.photosTitle, prompt: settings.photosPrompt, affirmText };
const blockedLocation = { title: settings.locationTitle, prompt: settings.locationPrompt, affirmText };

/** Settings texts, for permissions that only the phone's settings can give. */
export const NEVER_ASK_AGAIN_PROMPT_KEYS: DialogTable = {
  [Camera]: { title: settings.cameraTitle, prompt: settings.cameraPrompt, affirmText },
  [PhotoGallery]: blockedPhotos,
  [Storage]: blockedPhotos,
  [LocationPost]: blockedLocation,
  [LocationMeetup]: blockedLocation,
  [LocationUser]: blockedLocation,
  [LocationSearch]: blockedLocation,
  [LDPermission.Notification]: {
    title: settings.notificationsTitle,
    prompt: settings.notificationsPrompt,
    affirmText,
  },
};

type Look = Pick<PermissionDialogParams, 'screenName' | 'localSVGSource'>;

const camera = { localSVGSource: LDCameraOutline };
const createLocationPermissionProps = (): Look => ({
  screenName: PermissionsDialogueName.Location,
  localSVGSource: LDLocationPinOutline,
});

const looks: Record<AskedPermission, Look> = {
  [Camera]: { screenName: PermissionsDialogueName.Camera, ...camera },
  [PhotoGallery]: { screenName: PermissionsDialogueName.PhotoGallery, ...camera },
  [Storage]: { screenName: PermissionsDialogueName.Storage, ...camera },
  [LocationPost]: createLocationPermissionProps(),
  [LocationMeetup]: createLocationPermissionProps(),
  [LocationUser]: createLocationPermissionProps(),
  [LocationSearch]: createLocationPermissionProps(),
  [LDPermission.Notification]: {
    screenName: PermissionsDialogueName.Notification,
    localSVGSource: LDNotificationOutline,
  },
};

const isAsked = (permission: LDPermission): permission is AskedPermission => permission in looks;

/** Dialog props for a permission. Throws for one that has no dialog. */
export function permissionDialogPropsForPermission(
  permission: LDPermission,
  table: DialogTable,
  onGranted: () => void,
  onDenied: () => void,
  texts?: PermissionDialogTexts,
): PermissionDialogParams {
  if (!isAsked(permission)) throw new Error('Invalid permission requested');
  const messages = table[permission];
  const props = {
    ...looks[permission],
    title: texts?.title || translate(messages.title),
    affirmText: texts?.affirmText || (messages.affirmText && translate(messages.affirmText)),
    onGranted,
    onDenied,
  };
  // Notification texts: a title of the caller's own, without a prompt, says it all.
  if (permission === LDPermission.Notification && texts && !texts.prompt) {
    return { ...props, localSVGSource: BellOutlined };
  }
  return { ...props, prompt: texts?.prompt || translate(messages.prompt) };
}
