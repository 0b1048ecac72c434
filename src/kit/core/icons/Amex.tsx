import { PaymentCard } from './art';
import { createSvgIcon } from './createSvgIcon';

export const Amex = createSvgIcon(<PaymentCard name="AMEX" color="rorazodOrura" />, 'Amex');
