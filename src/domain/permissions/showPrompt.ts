import type { PermissionDialogParams } from '@/frame/dialogs/LDPermissionDialog';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';

/** Shows the permission dialog as soon as the router is free. */
export const showPrompt = (props: PermissionDialogParams): void =>
  LDNavigation.performWhenAvailable(() => {
    LDNavigation.navigateToRoute(LDNavigableRoute.PermissionsDialog, props);
  });
