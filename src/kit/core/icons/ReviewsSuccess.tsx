import { Scene } from './art';
import { createSvgIcon } from './createSvgIcon';

export const ReviewsSuccess = createSvgIcon(
  <Scene
    glyph="M5.8 21L7.4 14L2 9.2L9.2 8.6L12 2L14.8 8.6L22 9.2L18.8 12H18C14.9 12 12.4 14.3 12 17.3L5.8 21M17.8 21.2L22.6 16.4L21.3 15L17.7 18.6L16.2 17L15 18.2L17.8 21.2"
    color="rorazodOrura"
  />,
  'ReviewsSuccess',
);
