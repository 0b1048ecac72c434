import { Photo } from '@/kit/core/icons/Photo';
import { createLDIcon } from './createLDIcon';

export const LDSelectPhotoIcon = createLDIcon(Photo);
