import { PaymentCard } from '@/kit/core/icons/art';
import { createSvgIcon } from '@/kit/core/icons/createSvgIcon';
import { createLDIcon } from './createLDIcon';

export const LDPaymentSamsungPay = createLDIcon(
  createSvgIcon(<PaymentCard name="S Pay" color="obsidian" />, 'LDPaymentSamsungPay'),
);
