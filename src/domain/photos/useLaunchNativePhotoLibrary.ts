import { useState } from 'react';
import { useAction } from '@/frame/useAction';
import type { CameraPhoto } from './full-screen-camera/CameraPhoto';
import { selectPhotos } from './full-screen-camera/photoTools';
import { usePickFromLibrary } from './full-screen-camera/usePickFromLibrary';

interface LaunchOptions {
  /** Gets an empty list from people who leave without a choice. Those who refuse the permission aren't heard of. */
  onSelectPhotos: (photos: CameraPhoto[]) => void;
}

/** Lets people pick a photo with the phone's own screen. Its copy and its square stay in the caller's directory. */
export function useLaunchNativePhotoLibrary(directoryPath: string) {
  const pickFromLibrary = usePickFromLibrary();
  const [loading, setLoading] = useState(false);

  const { run: launchPhotoLibrary } = useAction(async ({ onSelectPhotos }: LaunchOptions) => {
    const picked = await pickFromLibrary(1);
    if (!picked) return;
    setLoading(true);
    try {
      onSelectPhotos(await selectPhotos(picked, directoryPath));
    } finally {
      setLoading(false);
    }
  });

  return { loading, launchPhotoLibrary };
}
