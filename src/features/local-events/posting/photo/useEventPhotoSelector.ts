import { useRef, useState } from 'react';
import { type CameraRollPhoto, useCameraRoll } from '@/domain/photos/useCameraRoll';
import { useAction } from '@/frame/useAction';
import { LDNavigation } from '@/navigation/LDNavigation';
import { useLocalEventPostingNavigation } from '../../useLocalEventPostingNavigation';
import { LocalEventPostingAnalyticsElementName as Element } from '../analytics/localEventPostingNames';
import { useLocalEventPostingAnalytics } from '../analytics/useLocalEventPostingAnalytics';
import type { ImagePickerModalHandle } from '../image-picker-modal/ImagePickerModal';
import { EVENT_POSTING_DIRECTORY_PATH, useEventPhotos } from './LocalEventPhotoProvider';

/** The ways to an event's picture, and away from it. */
export function useEventPhotoSelector() {
  const { photo, imageUrl, setPhotoToFrame, forgetPhoto } = useEventPhotos();
  const { savePhotosFromGallery } = useCameraRoll(EVENT_POSTING_DIRECTORY_PATH);
  const { navigateToEditImage } = useLocalEventPostingNavigation();
  const { trackButtonClick } = useLocalEventPostingAnalytics();

  const picker = useRef<ImagePickerModalHandle>(null);
  const [selectedPhotos, setSelectedPhotos] = useState<CameraRollPhoto[]>([]);

  const { run: addPhoto } = useAction(async () => {
    trackButtonClick(Element.AddPhoto);
    await picker.current?.open();
  });

  const { run: takeOver, loading } = useAction(async (chosen?: CameraRollPhoto) => {
    const photo = chosen ?? selectedPhotos[0];
    if (!photo) return;
    // Photos that were just taken lie in the directory already.
    const [original] = photo.isStored ? await savePhotosFromGallery([photo]) : [photo];
    if (!original || !picker.current?.isOpen) return;
    setPhotoToFrame({ original });
    LDNavigation.performWhenAvailable(() => {
      picker.current?.close();
      navigateToEditImage();
    });
  });

  return {
    imageUrl,
    addPhoto,
    ImagePickerModalProps: {
      ref: picker,
      selectedPhotos,
      loading,
      onSelectPhoto: (chosen: CameraRollPhoto) => setSelectedPhotos([chosen]),
      onComplete: (chosen?: CameraRollPhoto) => void takeOver(chosen),
    },
    /** The picture of a posted event isn't on this phone: another one takes its place. */
    editPhoto() {
      if (!photo) return addPhoto();
      trackButtonClick(Element.EditPhoto);
      setPhotoToFrame(photo);
      navigateToEditImage();
    },
    deletePhoto() {
      trackButtonClick(Element.RemovePhoto);
      setSelectedPhotos([]);
      forgetPhoto();
    },
  };
}
