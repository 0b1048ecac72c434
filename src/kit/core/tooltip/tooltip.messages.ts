import { defineMessages } from 'react-intl';

export const tooltipMessages = defineMessages({
  close: { id: 'core.TooltipTitle.close', defaultMessage: 'Close', description: 'Closes a tooltip' },
  info: {
    id: 'charts.ChartSummary.infoIcon',
    defaultMessage: 'Info',
    description: 'Name of the icon that explains the heading or number beside it',
  },
});
