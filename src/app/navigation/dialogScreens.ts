import { AffirmRejectDialogScreen } from '@/frame/dialogs/AffirmRejectDialogScreen';
import { ErrorDialogScreen } from '@/frame/dialogs/ErrorDialogScreen';
import { InlineChallengeTryAgainDialog } from '@/frame/dialogs/InlineChallengeTryAgainDialog';
import { LDPermissionDialog } from '@/frame/dialogs/LDPermissionDialog';
import { ModalDialogOverlayOptions as options } from '@/frame/presets';
import type { ScreenTable } from '@/frame/screenTable';
import { LogOutDialogRoute } from '@/navigation/routes/account';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';

/** Dialogs over whatever is on screen. They come with the app: a lost connection must not keep them away. */
export const dialogScreens: ScreenTable = {
  [LDNavigableRoute.AffirmRejectDialog]: { screen: AffirmRejectDialogScreen, options },
  [LDNavigableRoute.ErrorDialog]: { screen: ErrorDialogScreen, options },
  [LDNavigableRoute.PermissionsDialog]: { screen: LDPermissionDialog, options },
  [LDNavigableRoute.InlineChallengeTryAgainDialog]: { screen: InlineChallengeTryAgainDialog, options },
  [LogOutDialogRoute.LogOutDialog]: {
    load: () => import('@/features/log-out/LogOutDialog').then((module) => module.LogOutDialog),
    options,
  },
};
