import { createSvgIcon } from './createSvgIcon';

export const QuickReplies = createSvgIcon(
  'M22 4C22 2.9 21.1 2 20 2H4C2.9 2 2 2.9 2 4V22L6 18H15V10H22V4M22.5 16H20.3L22 12H17V18H19V23L22.5 16Z',
  'QuickReplies',
);
