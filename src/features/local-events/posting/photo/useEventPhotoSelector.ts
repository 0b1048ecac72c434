import { PermissionHelper } from '@/domain/permissions/PermissionHelper';
import { useCameraRoll } from '@/domain/photos/useCameraRoll';
import { useAction } from '@/frame/useAction';
import { LDNavigation } from '@/navigation/LDNavigation';
import { LocalEventPostingRoute } from '@/navigation/routes/localEvents';
import { CheckResult, LDPermission } from '@/platform/permissions';
import { pickPhoto } from '@/platform/photoPicker';
import { useLocalEventPostingNavigation } from '../../useLocalEventPostingNavigation';
import { LocalEventPostingAnalyticsElementName as Element } from '../analytics/localEventPostingNames';
import { useLocalEventPostingAnalytics } from '../analytics/useLocalEventPostingAnalytics';
import { EVENT_POSTING_DIRECTORY_PATH, useEventPhotos } from './LocalEventPhotoProvider';

async function pickFromLibrary() {
  const access = await PermissionHelper.checkAndRequestPermission(
    LDPermission.PhotoGallery,
    LocalEventPostingRoute.PostLocalEvent,
  );
  return access === CheckResult.GRANTED || access === CheckResult.LIMITED ? pickPhoto() : undefined;
}

/** The ways to an event's picture, and away from it. */
export function useEventPhotoSelector() {
  const { photo, imageUrl, setPhotoToFrame, forgetPhoto } = useEventPhotos();
  const { savePhotoToCameraRoll } = useCameraRoll(EVENT_POSTING_DIRECTORY_PATH);
  const { navigateToEditImage } = useLocalEventPostingNavigation();
  const { trackButtonClick } = useLocalEventPostingAnalytics();

  const { run: addPhoto, loading } = useAction(async () => {
    trackButtonClick(Element.AddPhoto);
    const uri = await pickFromLibrary();
    if (!uri) return;
    setPhotoToFrame({ original: await savePhotoToCameraRoll(uri) });
    LDNavigation.performWhenAvailable(navigateToEditImage);
  });

  return {
    imageUrl,
    loading,
    addPhoto,
    /** The picture of a posted event isn't on this phone: another one takes its place. */
    editPhoto() {
      if (!photo) return addPhoto();
      trackButtonClick(Element.EditPhoto);
      setPhotoToFrame(photo);
      navigateToEditImage();
    },
    deletePhoto() {
      trackButtonClick(Element.RemovePhoto);
      forgetPhoto();
    },
  };
}
