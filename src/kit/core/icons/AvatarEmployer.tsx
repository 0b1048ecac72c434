import { Disc } from './art';
import { createSvgIcon } from './createSvgIcon';

export const AvatarEmployer = createSvgIcon(
  <Disc
    glyph="M10,2H14A2,2 0 0,1 16,4V6H20A2,2 0 0,1 22,8V19A2,2 0 0,1 20,21H4C2.89,21 2,20.1 2,19V8C2,6.89 2.89,6 4,6H8V4C8,2.89 8.89,2 10,2M14,6V4H10V6H14Z"
    color="glacialBlue"
  />,
  'AvatarEmployer',
);
