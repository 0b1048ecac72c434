import { createSvgIcon } from './createSvgIcon';
import { MessageWithDot } from './MessageWithDot';

export const PriorityInboxBlue = createSvgIcon(
  <MessageWithDot color="#368CF7" />,
  'PriorityInboxBlue',
  '0 0 50.5 39.5',
);
