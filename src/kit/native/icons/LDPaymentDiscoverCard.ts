import { Discover } from '@/kit/core/icons/Discover';
import { createLDIcon } from './createLDIcon';

export const LDPaymentDiscoverCard = createLDIcon(Discover);
