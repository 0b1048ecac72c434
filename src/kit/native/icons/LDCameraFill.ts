import { Camera } from '@/kit/core/icons/Camera';
import { createLDIcon } from './createLDIcon';

export const LDCameraFill = createLDIcon(Camera);
