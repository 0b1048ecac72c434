import { Scene } from '@/kit/core/icons/art';
import { createSvgIcon } from '@/kit/core/icons/createSvgIcon';
import { createLDIcon } from './createLDIcon';

export const LDSellFasterManageImage = createLDIcon(
  createSvgIcon(
    <Scene glyph="M8,10V13H14V18H8V21L2,15.5L8,10M22,8.5L16,3V6H10V11H16V14L22,8.5Z" />,
    'LDSellFasterManageImage',
  ),
  160,
);
