import { useIsFocused } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { useProvideToast } from '@/kit/core/toast/ToastProvider';
import { useAppState } from '@/platform/device/appState';
import { type CameraHandle, type CameraViewProps, hasFlash } from '@/platform/photos/CameraView';
import { LDCameraRoll } from '../LDCameraRoll';
import { cameraMessages as messages } from './camera.messages';
import type { FlashMode } from './flashLights';

interface CameraOptions {
  startsWithBackCamera: boolean;
  /** Directory where the photos are kept. */
  directoryPath: string;
  /** Hears the photo. The camera stays busy until this has settled. */
  onPhoto: (photo: Awaited<ReturnType<typeof LDCameraRoll.saveToCameraRoll>>) => unknown;
  /** Hears why there is no photo, in place of a toast. */
  onFailure?: (error: unknown) => void;
}

/** What a screen needs to take photos; `view` is for its `CameraView`. */
export function useCameraView({ startsWithBackCamera, directoryPath, onPhoto, onFailure }: CameraOptions) {
  const { formatMessage } = useIntl();
  const { showToast } = useProvideToast();
  const ref = useRef<CameraHandle>(null);
  const [isReady, setIsReady] = useState(false);
  const [isBackCamera, setIsBackCamera] = useState(startsWithBackCamera);
  const [missing, setMissing] = useState<CameraViewProps['position']>();
  const [flash, setFlash] = useState<FlashMode>('auto');
  const isFocused = useIsFocused();
  const isActive = useAppState() === 'active' && isFocused;
  const position = isBackCamera ? 'back' : 'front';
  const isFlashSupported = hasFlash(position);
  const isMissing = missing === position;

  const { run: capture, loading: isCapturing } = useSingleAction(async () => {
    try {
      const uri = await ref.current?.takePicture();
      if (!uri) return;
      // The camera's own file is several times as large as its copy, and phones keep it until they are short of room.
      const remove = () => void LDCameraRoll.deletePhotoAtUrl(uri).catch(() => undefined);
      await onPhoto(await LDCameraRoll.saveToCameraRoll({ uri, directoryPath }).finally(remove));
    } catch (error) {
      if (onFailure) onFailure(error);
      else showToast({ title: formatMessage(messages.unavailable) });
    }
  });

  return {
    view: {
      ref,
      position,
      flash: isFlashSupported ? flash : 'off',
      isActive,
      onReady: () => {
        setIsReady(true);
        setMissing(undefined);
      },
      onMissing: () => setMissing(position),
    } as const,
    capture,
    isReady,
    isCapturing,
    /** Missing camera: the device has none on this side, or can't give it. */
    isMissing,
    canCapture: isActive && isReady && !isMissing && !isCapturing,
    isBackCamera,
    setIsBackCamera,
    flash,
    setFlash,
    isFlashSupported,
  };
}
