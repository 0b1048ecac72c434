import { CarBuyerProfile } from '@/kit/core/icons/CarBuyerProfile';
import { createLDIcon } from './createLDIcon';

export const LDCarBuyerProfileIcon = createLDIcon(CarBuyerProfile);
