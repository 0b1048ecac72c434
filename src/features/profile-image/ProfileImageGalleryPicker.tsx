import { LDImagePicker } from '@/domain/photos/image-picker/LDImagePicker';
import { LDCameraRoll } from '@/domain/photos/LDCameraRoll';
import { LDScreen } from '@/frame/LDScreen';
import { useAction } from '@/frame/useAction';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useCloseScreen } from '@/navigation/useCloseScreen';
import type { LibraryPhoto } from '@/platform/photos/photoLibrary';
import { useImageAccess } from './ImageAccessProvider';
import { PROFILE_IMAGE_STORE_PATH } from './PROFILE_IMAGE_STORE_PATH';

/** The phone's photos. The first one that is pressed is taken. */
export function ProfileImageGalleryPicker() {
  const closeScreen = useCloseScreen();
  const { setSelectedPhotos } = useImageAccess();

  const { run: pick } = useAction(async ({ id }: LibraryPhoto) => {
    const directoryPath = PROFILE_IMAGE_STORE_PATH;
    const copies = await LDCameraRoll.savePhotosFromGallery({ photoIds: [id], directoryPath });
    closeScreen(() => setSelectedPhotos(copies));
  });

  return (
    <LDScreen screenName="ProfileImageGalleryPicker">
      <LDImagePicker
        selectedPhotos={[]}
        onImagePickerItemPressed={pick}
        onCancel={() => {
          setSelectedPhotos([]);
          closeScreen();
        }}
        onTakePhotoClicked={() => LDNavigation.navigateToRoute(LDNavigableRoute.AccountProfileCameraRoll)}
      />
    </LDScreen>
  );
}
