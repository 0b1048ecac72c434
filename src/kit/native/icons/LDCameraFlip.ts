import { FlipCamera } from '@/kit/core/icons/FlipCamera';
import { createLDIcon } from './createLDIcon';

export const LDCameraFlip = createLDIcon(FlipCamera);
