import { translate } from '@/config/texts/translate';
import { dialogMessages } from '@/frame/dialogs/dialogs.messages';
import type { RoutedDialogProps } from '@/frame/dialogs/RoutedDialog';
import { LDLocationPinOutline } from '@/kit/native/icons/LDLocationPinOutline';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { OS } from '@/platform/device/os';
import { linking } from '@/platform/other-apps/linking';
import { type LocationAccuracy, permissionService } from '@/platform/permissions/permissionService';
import { preciseLocationMessages as messages } from './permissions.messages';

/** Location precision: "reduced" for people who share only roughly where they are. iOS alone tells. */
export const checkLocationPrecision = async (): Promise<LocationAccuracy | undefined> =>
  OS === 'ios' ? permissionService.checkLocationAccuracy() : undefined;

const showPreciseLocationAsk = () =>
  LDNavigation.performWhenAvailable(() => {
    LDNavigation.navigateToRoute(LDNavigableRoute.AffirmRejectDialog, {
      icon: LDLocationPinOutline,
      title: translate(messages.title),
      body: translate(messages.text),
      affirmText: translate(messages.settings),
      rejectText: translate(dialogMessages.notNow),
      onAffirm: () => linking.openAppSettings().catch(() => undefined),
      dismissOnReject: true,
    } satisfies RoutedDialogProps);
  });

/** Location precision: leads people who share only roughly where they are to the settings. */
export const requestLocationPrecision = async (): Promise<void> => {
  const precision = await checkLocationPrecision().catch(() => undefined);
  if (precision === 'reduced') showPreciseLocationAsk();
};
