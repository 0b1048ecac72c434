import { useTheme } from '../theme/useTheme';
import { createSvgIcon } from './createSvgIcon';
import { MessageWithDot } from './MessageWithDot';

export const PriorityInboxPurple = createSvgIcon(
  () => <MessageWithDot color={useTheme().palette.common.premiumIcons} />,
  'PriorityInboxPurple',
  '0 0 50.5 39.5',
);
