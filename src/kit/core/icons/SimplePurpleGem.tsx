import { Tinted } from './art';
import { createSvgIcon } from './createSvgIcon';

export const SimplePurpleGem = createSvgIcon(
  <Tinted glyph="M6,2L2,8L12,22L22,8L18,2H6Z" color="lupine" />,
  'SimplePurpleGem',
);
