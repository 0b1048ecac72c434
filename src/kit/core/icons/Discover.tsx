import { PaymentCard } from './art';
import { createSvgIcon } from './createSvgIcon';

export const Discover = createSvgIcon(<PaymentCard name="DISC" color="larchYellowPressed" />, 'Discover');
