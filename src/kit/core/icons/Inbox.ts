import { createSvgIcon } from './createSvgIcon';

export const Inbox = createSvgIcon(
  'M20,2H4A2,2 0 0,0 2,4V22L6,18H20A2,2 0 0,0 22,16V4A2,2 0 0,0 20,2M6,9H18V11H6M14,14H6V12H14M18,8H6V6H18',
  'Inbox',
);
