import { Tinted } from './art';
import { createSvgIcon } from './createSvgIcon';

export const AvatarUserSquare = createSvgIcon(
  <Tinted
    glyph="M6,17C6,15 10,13.9 12,13.9C14,13.9 18,15 18,17V18H6M15,9A3,3 0 0,1 12,12A3,3 0 0,1 9,9A3,3 0 0,1 12,6A3,3 0 0,1 15,9M3,5V19A2,2 0 0,0 5,21H19A2,2 0 0,0 21,19V5A2,2 0 0,0 19,3H5C3.89,3 3,3.9 3,5Z"
    color="rorazodOruraPressed"
  />,
  'AvatarUserSquare',
);
