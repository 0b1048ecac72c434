import { BackArrowOutlined } from '@/kit/core/icons/BackArrowOutlined';
import { createLDIcon } from './createLDIcon';

export const LDActionAndroidChevron = createLDIcon(BackArrowOutlined);
