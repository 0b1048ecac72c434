import { Business } from '@/kit/core/avatar/badgeArt';
import { createLDIcon } from './createLDIcon';

export const LDBadgeVerifiedLocalBusiness = createLDIcon(Business);
