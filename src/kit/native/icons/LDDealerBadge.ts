import { VerifiedAutoDealer } from '@/kit/core/avatar/badgeArt';
import { createLDIcon } from './createLDIcon';

export const LDDealerBadge = createLDIcon(VerifiedAutoDealer, 20, 36);
