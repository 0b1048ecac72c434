import { Tinted } from './art';
import { createSvgIcon } from './createSvgIcon';

export const HalfGreenCheck = createSvgIcon(
  <Tinted
    glyph="M12 2A10 10 0 0 0 2 12A10 10 0 0 0 12 22A10 10 0 0 0 22 12A10 10 0 0 0 12 2M12 4A8 8 0 0 1 20 12A8 8 0 0 1 12 20V4Z"
    color="rorazodOrura"
  />,
  'HalfGreenCheck',
);
