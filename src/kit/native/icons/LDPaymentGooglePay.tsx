import { PaymentCard } from '@/kit/core/icons/art';
import { createSvgIcon } from '@/kit/core/icons/createSvgIcon';
import { createLDIcon } from './createLDIcon';

export const LDPaymentGooglePay = createLDIcon(
  createSvgIcon(<PaymentCard name="G Pay" color="obsidian" />, 'LDPaymentGooglePay'),
);
