import { Medal } from '@/kit/core/avatar/badgeArt';
import { createSvgIcon } from '@/kit/core/icons/createSvgIcon';
import { namedColors } from '@/kit/core/theme/namedColors';
import { createLDIcon } from './createLDIcon';

export const LDBHPHDealerBadge = createLDIcon(
  createSvgIcon(<Medal color={namedColors.light.rorazodOrura} />, 'LDBHPHDealerBadge', '0 0 20 36'),
  20,
  36,
);
