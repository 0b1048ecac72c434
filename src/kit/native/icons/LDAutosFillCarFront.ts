import { CarsTrucks } from '@/kit/core/icons/CarsTrucks';
import { createLDIcon } from './createLDIcon';

export const LDAutosFillCarFront = createLDIcon(CarsTrucks);
