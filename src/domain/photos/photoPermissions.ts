import { PermissionHelper } from '@/domain/permissions/PermissionHelper';
import { LDNavigation } from '@/navigation/LDNavigation';
import { CheckResult, LDPermission } from '@/platform/permissions/permissions';

async function openWith(
  permission: LDPermission,
  granted: readonly CheckResult[],
  originScreenName: string,
  open: () => void,
) {
  try {
    const result = await PermissionHelper.checkAndRequestPermission(permission, originScreenName);
    if (granted.includes(result)) LDNavigation.performWhenAvailable(open);
  } catch {
    // Refused permission: the person has said no, and was told what that means.
  }
}

export const attemptNavigationToCamera = (route: string, originScreenName: string) =>
  openWith(LDPermission.Camera, [CheckResult.GRANTED], originScreenName, () =>
    LDNavigation.navigateToRoute(route),
  );

export const attemptNavigationToPhotoGallery = (
  route: string,
  params: object | undefined,
  originScreenName: string,
) =>
  openWith(LDPermission.PhotoGallery, [CheckResult.GRANTED, CheckResult.LIMITED], originScreenName, () =>
    LDNavigation.navigateToRoute(route, params),
  );
