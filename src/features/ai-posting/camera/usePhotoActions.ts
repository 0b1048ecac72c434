import { PhoenixPostFlowElementNames } from '@/domain/ai-posting/phoenixNames';
import { phoenixTrackers } from '@/domain/ai-posting/phoenixTrackers';
import type { CameraPhoto } from '@/domain/photos/full-screen-camera/CameraPhoto';
import type { FullScreenCameraProps } from '@/domain/photos/full-screen-camera/FullScreenCamera';
import { usePhoenixPostFlow } from '../PhoenixPostFlowContext';

const { ClearAll, ImageCapture, ImageGallery, ImageThumbnail, CameraAccess, OSCameraPermissions } =
  PhoenixPostFlowElementNames;
const { trackPhoenixUIClickEvent: logClick } = phoenixTrackers;

/** What the camera does to the photos of the item, each reported. */
export function usePhotoActions(): Partial<FullScreenCameraProps> &
  Pick<FullScreenCameraProps, 'onSelectImage'> {
  const { item, selectImages, sortImages, resetItem } = usePhoenixPostFlow();
  const { images } = item;
  const without = (photo: CameraPhoto) => images.filter((other) => other !== photo);
  return {
    thumbnails: images,
    onSelectImage: selectImages,
    onPhotoTaken: () => logClick(ImageCapture),
    onCameraAccessShown: () => phoenixTrackers.trackPhoenixUIShowEvent(CameraAccess),
    onEnableCameraAccessPressed: () => logClick(CameraAccess),
    onCameraPermissionRequest: (isGranted) => logClick(OSCameraPermissions, { value: isGranted }),
    onCameraRollPhotoSelected: (photos) => logClick(ImageGallery, { value: photos.length }),
    onClearAll: images.length
      ? () => {
          logClick(ClearAll);
          resetItem();
        }
      : undefined,
    onSort: sortImages,
    onDragEnd: () => phoenixTrackers.trackPhoenixUIReorderEvent(ImageThumbnail),
    onPreviewPress: () => phoenixTrackers.trackPhoenixUIPreviewEvent(ImageThumbnail),
    onDelete: (photo) => {
      phoenixTrackers.trackPhoenixUIDeleteEvent(ImageThumbnail);
      sortImages(without(photo));
    },
    onSetCoverImage: (photo) => {
      phoenixTrackers.trackPhoenixUISetCoverImageEvent(ImageThumbnail);
      sortImages([photo, ...without(photo)]);
    },
  };
}
