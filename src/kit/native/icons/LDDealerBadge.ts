import { Motors } from '@/kit/core/avatar/badgeArt';
import { createLDIcon } from './createLDIcon';

export const LDDealerBadge = createLDIcon(Motors);
