import { useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import type { PickedPhoto } from '@/platform/photos/photoPicker';
import { useCameraView } from '../camera/useCameraView';
import type { CameraPhoto } from './CameraPhoto';
import { placeWindow, squareInWindow } from './overlayWindow';
import { CAMERA_PHOTO_DIRECTORY as directoryPath, selectPhotos, withSquare } from './photoTools';

/** Camera photos, taken or picked, each with the square that the listing shows. */
export function useCamera() {
  const [header, setHeader] = useState(0);
  const [footer, setFooter] = useState(0);
  const [buttons, setButtons] = useState(0);
  const [view, setView] = useState({ width: 0, height: 0 });
  const overlayProps = placeWindow(view, { header, footer, buttons });

  const taken = useRef<CameraPhoto>(undefined);
  const camera = useCameraView({
    startsWithBackCamera: true,
    directoryPath,
    onPhoto: async ({ uri, ...photo }) => {
      taken.current = await withSquare({ ...photo, path: uri }, squareInWindow(photo, overlayProps));
    },
  });

  async function takePhoto(): Promise<CameraPhoto | undefined> {
    taken.current = undefined;
    await camera.capture();
    return taken.current;
  }

  return {
    picture: { view: camera.view, isMissing: camera.isMissing },
    isCameraInitialized: camera.isReady && !camera.isMissing,
    isPhotoBeingTaken: camera.isCapturing,
    takePhoto,
    selectPhoto: (picked: readonly PickedPhoto[]) => selectPhotos(picked, directoryPath),
    overlayProps,
    onHeaderLayout: ({ nativeEvent }: LayoutChangeEvent) => setHeader(nativeEvent.layout.height),
    onFooterLayout: ({ nativeEvent }: LayoutChangeEvent) => setFooter(nativeEvent.layout.height),
    onButtonsLayout: ({ nativeEvent }: LayoutChangeEvent) => setButtons(nativeEvent.layout.height),
    onCameraLayout: ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
      setView({ width: layout.width, height: layout.height }),
  };
}
