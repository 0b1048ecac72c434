import { CameraView as NativeCamera } from 'expo-camera';
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';

export interface CameraHandle {
  /** Answers the photo's file, which only says how it has to be turned. */
  takePicture: () => Promise<string>;
  /** Focuses again, at the point if the camera knows points. `x` and `y` are shares of the view. */
  focus: (point: { x: number; y: number }) => Promise<void>;
}

export interface CameraViewProps {
  position: 'back' | 'front';
  flash: 'auto' | 'on' | 'off';
  /** The camera is off while nobody looks: it takes power, and other apps may want it. */
  isActive: boolean;
  onReady: () => void;
  /** Called when there is no camera on this side, or another app holds it. */
  onMissing?: () => void;
  ref?: Ref<CameraHandle>;
}

const fill = { flex: 1 };
const FOCUS_HELD = 500;
const LONGEST_OPENING = 5000;

/** Phones have their light at the back. */
export const hasFlash = (position: CameraViewProps['position']) => position === 'back';

/** What the camera sees. */
export function CameraView({ position, flash, isActive, onReady, onMissing, ref }: CameraViewProps) {
  const camera = useRef<NativeCamera>(null);
  const openCamera = useRef<NativeCamera>(null);
  const [isTaking, setIsTaking] = useState(false);
  const [focusing, setFocusing] = useState(false);
  useImperativeHandle(ref, () => ({
    takePicture: async () => {
      // The camera has to be open: Android's never answers a request that comes earlier.
      if (!camera.current || openCamera.current !== camera.current) throw new Error('The camera is not open');
      setIsTaking(true);
      // Photos aren't turned here: Android would unpack them whole, for which small phones lack the memory.
      const photo = await camera.current
        .takePictureAsync({ quality: 1, skipProcessing: true })
        .finally(() => setIsTaking(false));
      return photo.uri;
    },
    // Autofocus finds the point by itself, and begins again whenever the focus was held.
    focus: async () => {
      setFocusing(true);
      setTimeout(() => setFocusing(false), FOCUS_HELD);
    },
  }));
  // The camera is removed while nobody looks, but not while it takes a photo. Switched off by `active`, which only
  // iPhones know, it would be back without telling when it is open again.
  const isDrawn = isActive || isTaking;
  // Phones don't always report a camera that is missing or held by another app: some just stay silent.
  const tellSilence = useEffectEvent(() => {
    if (openCamera.current !== camera.current) onMissing?.();
  });
  useEffect(() => {
    if (!isDrawn) return undefined;
    const timer = setTimeout(() => tellSilence(), LONGEST_OPENING);
    return () => clearTimeout(timer);
  }, [isDrawn]);

  if (!isDrawn) return null;
  return (
    <NativeCamera
      ref={camera}
      style={fill}
      mode="picture"
      facing={position}
      flash={flash}
      autofocus={focusing ? 'on' : 'off'}
      onCameraReady={() => {
        openCamera.current = camera.current;
        onReady();
      }}
      onMountError={onMissing}
    />
  );
}
