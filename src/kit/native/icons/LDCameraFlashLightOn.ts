import { Flash } from '@/kit/core/icons/Flash';
import { createLDIcon } from './createLDIcon';

export const LDCameraFlashLightOn = createLDIcon(Flash);
