import { AutoFlash } from '@/kit/core/icons/AutoFlash';
import { createLDIcon } from './createLDIcon';

export const LDCameraFlashLightAuto = createLDIcon(AutoFlash);
