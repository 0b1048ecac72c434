import { PinOutlined } from '@/kit/core/icons/PinOutlined';
import { createLDIcon } from './createLDIcon';

export const LDLocationPinOutline = createLDIcon(PinOutlined);
