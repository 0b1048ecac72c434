import { PaymentCard } from './art';
import { createSvgIcon } from './createSvgIcon';

export const DinersClub = createSvgIcon(<PaymentCard name="DC" color="basalt" />, 'DinersClub');
