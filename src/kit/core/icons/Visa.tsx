import { PaymentCard } from './art';
import { createSvgIcon } from './createSvgIcon';

export const Visa = createSvgIcon(<PaymentCard name="VISA" color="glacialBlue" />, 'Visa');
