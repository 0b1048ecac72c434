import { ShippingTruck } from '@/kit/core/icons/ShippingTruck';
import { createLDIcon } from './createLDIcon';

export const LDShippingTruckFill = createLDIcon(ShippingTruck);
