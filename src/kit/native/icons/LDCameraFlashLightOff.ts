import { NoFlash } from '@/kit/core/icons/NoFlash';
import { createLDIcon } from './createLDIcon';

export const LDCameraFlashLightOff = createLDIcon(NoFlash);
