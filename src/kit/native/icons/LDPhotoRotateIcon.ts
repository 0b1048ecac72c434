import { Rotate } from '@/kit/core/icons/Rotate';
import { createLDIcon } from './createLDIcon';

export const LDPhotoRotateIcon = createLDIcon(Rotate);
