import { PermissionHelper } from '@/domain/permissions/PermissionHelper';
import { useScreen } from '@/kit/native/LDScreenProvider';
import { CheckResult, LDPermission } from '@/platform/permissions/permissions';
import { type PickedPhoto, type PickerOptions, pickPhotos } from '@/platform/photos/photoPicker';

const isGranted = (result: CheckResult) => result === CheckResult.GRANTED || result === CheckResult.LIMITED;

/**
 * Lets people pick photos, after asking for the permission where it is missing. Answers none if they leave, and
 * nothing if they refuse.
 */
export function usePickFromLibrary(options?: PickerOptions) {
  const { screenName } = useScreen();

  async function mayPick(onPermissionAnswer?: (isGranted: boolean) => void) {
    if (isGranted(await PermissionHelper.checkPermission(LDPermission.PhotoGallery))) return true;
    const answer = await PermissionHelper.checkAndRequestPermission(LDPermission.PhotoGallery, screenName);
    onPermissionAnswer?.(isGranted(answer));
    return isGranted(answer);
  }

  return async (
    limit: number,
    onPermissionAnswer?: (isGranted: boolean) => void,
  ): Promise<PickedPhoto[] | undefined> =>
    (await mayPick(onPermissionAnswer)) ? pickPhotos(limit, options) : undefined;
}
