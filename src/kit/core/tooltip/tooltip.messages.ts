import { defineMessages } from 'react-intl';

export const tooltipMessages = defineMessages({
  close: { id: 'core.TooltipTitle.close', defaultMessage: 'Close', description: 'Closes a tooltip' },
});
