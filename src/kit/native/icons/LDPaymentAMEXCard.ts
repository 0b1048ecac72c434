import { Amex } from '@/kit/core/icons/Amex';
import { createLDIcon } from './createLDIcon';

export const LDPaymentAMEXCard = createLDIcon(Amex);
