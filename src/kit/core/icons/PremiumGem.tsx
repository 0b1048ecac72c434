import { Tinted } from './art';
import { createSvgIcon } from './createSvgIcon';

export const PremiumGem = createSvgIcon(
  <Tinted
    glyph="M16,9H19L14,16M10,9H14L12,17M5,9H8L10,16M15,4H17L19,7H16M11,4H13L14,7H10M7,4H9L8,7H5M6,2L2,8L12,22L22,8L18,2H6Z"
    color="premiumIcons"
  />,
  'PremiumGem',
);
