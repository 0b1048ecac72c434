import { Certalo } from '@/kit/core/avatar/badgeArt';
import { createLDIcon } from './createLDIcon';

export const LDCertaloBadge = createLDIcon(Certalo);
