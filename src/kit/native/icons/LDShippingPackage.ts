import { ShippingBox } from '@/kit/core/icons/ShippingBox';
import { createLDIcon } from './createLDIcon';

export const LDShippingPackage = createLDIcon(ShippingBox);
