import { Tinted } from './art';
import { createSvgIcon } from './createSvgIcon';

export const PremiumGemOutlined = createSvgIcon(
  <Tinted glyph="M18,2H6L2,8L12,22L22,8L18,2M4.43,8L7.07,4H16.93L19.57,8L12,18.56L4.43,8Z" color="black" />,
  'PremiumGemOutlined',
);
