import { Clear } from '@/kit/core/icons/Clear';
import { createLDIcon } from './createLDIcon';

export const LDActionClear = createLDIcon(Clear);
