import { Scene } from '@/kit/core/icons/art';
import { createSvgIcon } from '@/kit/core/icons/createSvgIcon';
import { createLDIcon } from './createLDIcon';

export const LDPromoFTUEOne = createLDIcon(
  createSvgIcon(
    <Scene glyph="M12,22A10,10 0 0,1 2,12A10,10 0 0,1 12,2A10,10 0 0,1 22,12A10,10 0 0,1 12,22M12,7L7,12H10V16H14V12H17L12,7Z" />,
    'LDPromoFTUEOne',
  ),
  96,
);
