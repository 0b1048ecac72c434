import { ProSeller } from '@/kit/core/avatar/badgeArt';
import { createLDIcon } from './createLDIcon';

export const LDBadgeVerifiedProSellerIcon = createLDIcon(ProSeller);
