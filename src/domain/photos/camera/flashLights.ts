import { LDCameraFlashLightAuto } from '@/kit/native/icons/LDCameraFlashLightAuto';
import { LDCameraFlashLightOff } from '@/kit/native/icons/LDCameraFlashLightOff';
import { LDCameraFlashLightOn } from '@/kit/native/icons/LDCameraFlashLightOn';
import { cameraMessages as messages } from './camera.messages';

/** Flash button: how it looks, and where a press on it leads. */
export const flashLights = {
  auto: { icon: LDCameraFlashLightAuto, label: messages.flashAuto, next: 'on' },
  on: { icon: LDCameraFlashLightOn, label: messages.flashOn, next: 'off' },
  off: { icon: LDCameraFlashLightOff, label: messages.flashOff, next: 'auto' },
} as const;

export type FlashMode = keyof typeof flashLights;
