import { PhotoOutlined } from '@/kit/core/icons/PhotoOutlined';
import { createLDIcon } from './createLDIcon';

export const LDChatPhotoSelect = createLDIcon(PhotoOutlined);
