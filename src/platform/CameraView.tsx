import { CameraView as NativeCamera } from 'expo-camera';
import { type Ref, useImperativeHandle, useRef } from 'react';

export interface CameraHandle {
  /** Answers the photo's file. */
  takePicture: () => Promise<string>;
}

export interface CameraViewProps {
  position: 'back' | 'front';
  flash: 'auto' | 'on' | 'off';
  /** Off while nobody looks: the camera takes power, and other apps may want it. */
  isActive: boolean;
  onReady: () => void;
  ref?: Ref<CameraHandle>;
}

const fill = { flex: 1 };

/** Phones have their light at the back. */
export const hasFlash = (position: CameraViewProps['position']) => position === 'back';

/** What the camera sees. */
export function CameraView({ position, flash, isActive, onReady, ref }: CameraViewProps) {
  const camera = useRef<NativeCamera>(null);
  useImperativeHandle(ref, () => ({
    takePicture: async () => {
      const photo = await camera.current?.takePictureAsync({ quality: 1 });
      if (!photo) throw new Error('The camera is gone');
      return photo.uri;
    },
  }));
  return (
    <NativeCamera
      ref={camera}
      style={fill}
      mode="picture"
      facing={position}
      flash={flash}
      active={isActive}
      onCameraReady={onReady}
    />
  );
}
