import { Pin } from '@/kit/core/icons/Pin';
import { createLDIcon } from './createLDIcon';

export const LDLocationPinFill = createLDIcon(Pin);
