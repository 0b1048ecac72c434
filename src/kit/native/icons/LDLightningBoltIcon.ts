import { Flash } from '@/kit/core/icons/Flash';
import { createLDIcon } from './createLDIcon';

export const LDLightningBoltIcon = createLDIcon(Flash);
