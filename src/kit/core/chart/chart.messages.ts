import { defineMessage } from 'react-intl';

export const chartDescriptionMessage = defineMessage<{ screenReaderDescription: string }>({
  id: 'charts.BarChart.srChartDescription',
  defaultMessage: 'Chart showing {screenReaderDescription}. Table following for details.',
  description: 'What a screen reader says of a chart; the same numbers follow as a table',
});
