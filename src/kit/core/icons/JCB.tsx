import { PaymentCard } from './art';
import { createSvgIcon } from './createSvgIcon';

export const JCB = createSvgIcon(<PaymentCard name="JCB" color="businessBlue" />, 'JCB');
