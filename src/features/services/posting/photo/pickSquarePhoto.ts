import { PermissionHelper } from '@/domain/permissions/PermissionHelper';
import { CheckResult, LDPermission } from '@/platform/permissions';
import { photoFiles } from '@/platform/photoFiles';
import { pickPhotos } from '@/platform/photoPicker';

/** The folder for the photos that are picked for a service, until the form is left. */
export const SERVICE_PHOTO_PATH = 'service-photos';

/** Lets people pick a photo, and answers the square in its middle; nothing if they leave or may not. */
export async function pickSquarePhoto(screenName: string): Promise<string | undefined> {
  const access = await PermissionHelper.checkAndRequestPermission(LDPermission.PhotoGallery, screenName);
  if (access !== CheckResult.GRANTED && access !== CheckResult.LIMITED) return undefined;
  const [photo] = await pickPhotos();
  if (!photo) return undefined;
  const [width, height] = await photoFiles.measure(photo.uri);
  const side = Math.min(width, height);
  const middle = { x: (width - side) / 2, y: (height - side) / 2, width: side, height: side };
  return (await photoFiles.crop(photo.uri, middle, SERVICE_PHOTO_PATH)).uri;
}
