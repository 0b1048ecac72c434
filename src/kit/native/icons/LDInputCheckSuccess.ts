import { GreenCheck } from '@/kit/core/icons/GreenCheck';
import { createLDIcon } from './createLDIcon';

export const LDInputCheckSuccess = createLDIcon(GreenCheck);
