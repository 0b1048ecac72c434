import { PaymentCard } from './art';
import { createSvgIcon } from './createSvgIcon';

export const MasterCard = createSvgIcon(<PaymentCard name="MC" color="obsidian" />, 'MasterCard');
