import { PaymentCard } from '@/kit/core/icons/art';
import { createSvgIcon } from '@/kit/core/icons/createSvgIcon';
import { createLDIcon } from './createLDIcon';

export const LDPaymentApplePay = createLDIcon(
  createSvgIcon(<PaymentCard name="Apple" color="obsidian" />, 'LDPaymentApplePay'),
);
