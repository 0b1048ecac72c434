import { ShippingTruckOutlined } from '@/kit/core/icons/ShippingTruckOutlined';
import { createLDIcon } from './createLDIcon';

export const LDShippingTruckLine = createLDIcon(ShippingTruckOutlined);
