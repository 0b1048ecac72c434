import { Tinted } from './art';
import { createSvgIcon } from './createSvgIcon';

export const PriorityInboxPurple = createSvgIcon(
  <Tinted
    glyph="M20 2H4C2.9 2 2 2.9 2 4V22L6 18H20C21.1 18 22 17.1 22 16V4C22 2.9 21.1 2 20 2M14.6 14L12 12.4L9.4 14L10.1 11L7.8 9L10.8 8.7L12 6L13.2 8.8L16.2 9.1L13.9 11.1L14.6 14Z"
    color="premiumIcons"
  />,
  'PriorityInboxPurple',
);
