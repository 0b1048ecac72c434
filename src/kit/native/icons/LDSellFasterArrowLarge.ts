import { UpArrow } from '@/kit/core/icons/UpArrow';
import { createLDIcon } from './createLDIcon';

export const LDSellFasterArrowLarge = createLDIcon(UpArrow);
