import { AffirmRejectDialogScreen } from '@/frame/dialogs/AffirmRejectDialogScreen';
import { ErrorDialogScreen } from '@/frame/dialogs/ErrorDialogScreen';
import { InlineChallengeTryAgainDialog } from '@/frame/dialogs/InlineChallengeTryAgainDialog';
import { LDPermissionDialog } from '@/frame/dialogs/LDPermissionDialog';
import { ModalDialogOverlayOptions } from '@/frame/presets';
import type { ScreenTable } from '@/frame/screenTable';
import { LogOutDialogRoute } from '@/navigation/routes/account';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { MessagesRoute } from '@/navigation/routes/messages';

const dialog = { signedOut: true, options: ModalDialogOverlayOptions } as const;

/** Dialogs over whatever is on screen. They come with the app: a lost connection must not keep them away. */
export const dialogScreens: ScreenTable = {
  [LDNavigableRoute.AffirmRejectDialog]: { screen: AffirmRejectDialogScreen, ...dialog },
  [LDNavigableRoute.ErrorDialog]: { screen: ErrorDialogScreen, ...dialog },
  [LDNavigableRoute.PermissionsDialog]: { screen: LDPermissionDialog, ...dialog },
  [LDNavigableRoute.InlineChallengeTryAgainDialog]: { screen: InlineChallengeTryAgainDialog, ...dialog },
  [MessagesRoute.DiscussionBlockUserScreen]: {
    load: () =>
      import('@/features/chat/block/DiscussionBlockUserScreen').then(
        (module) => module.DiscussionBlockUserScreen,
      ),
    options: ModalDialogOverlayOptions,
  },
  [LogOutDialogRoute.LogOutDialog]: {
    load: () => import('@/features/log-out/LogOutDialog').then((module) => module.LogOutDialog),
    options: ModalDialogOverlayOptions,
  },
};
