import { MasterCard } from '@/kit/core/icons/MasterCard';
import { createLDIcon } from './createLDIcon';

export const LDPaymentMasterCard = createLDIcon(MasterCard);
