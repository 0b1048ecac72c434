import { useState } from 'react';
import { useAction } from '@/frame/useAction';
import type { PickerOptions } from '@/platform/photos/photoPicker';
import type { CameraPhoto } from './full-screen-camera/CameraPhoto';
import { selectPhotos } from './full-screen-camera/photoTools';
import { usePickFromLibrary } from './full-screen-camera/usePickFromLibrary';

interface LaunchOptions {
  /** Hears the picked photos, none if people leave. Isn't called if they refuse the permission. */
  onSelectPhotos: (photos: CameraPhoto[]) => void;
  /** Hears whether the photos are shared, if that had to be asked. */
  onGalleryPermissionResult?: (isGranted: boolean) => void;
}

/** Photo library of the phone, to pick one. Its copy and its square stay in the caller's directory. */
export function useLaunchNativePhotoLibrary(directoryPath: string, options?: PickerOptions) {
  const pickFromLibrary = usePickFromLibrary(options);
  const [loading, setLoading] = useState(false);

  const { run: launchPhotoLibrary } = useAction(
    async ({ onSelectPhotos, onGalleryPermissionResult }: LaunchOptions) => {
      const picked = await pickFromLibrary(1, onGalleryPermissionResult);
      if (!picked) return;
      setLoading(true);
      try {
        onSelectPhotos(await selectPhotos(picked, directoryPath));
      } finally {
        setLoading(false);
      }
    },
  );

  return { loading, launchPhotoLibrary };
}
