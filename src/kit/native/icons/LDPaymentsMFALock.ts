import { Lock } from '@/kit/core/icons/Lock';
import { createLDIcon } from './createLDIcon';

export const LDPaymentsMFALock = createLDIcon(Lock);
