import { PlusOutlined } from '@/kit/core/icons/PlusOutlined';
import { createLDIcon } from './createLDIcon';

export const LDPlusIcon = createLDIcon(PlusOutlined);
