import { Visa } from '@/kit/core/icons/Visa';
import { createLDIcon } from './createLDIcon';

export const LDPaymentVisaCard = createLDIcon(Visa);
