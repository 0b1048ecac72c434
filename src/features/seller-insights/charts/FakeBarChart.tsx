import { useIntl } from 'react-intl';
import { NUMBER_OF_LOOK_BACK_DAYS } from '@/domain/selling/insights/lookBack';
import { BarChart } from '@/kit/core/chart/BarChart';
import { useTheme } from '@/kit/core/theme/useTheme';
import { chartTexts as messages } from './charts.messages';

/** A month as many sellers know it, with its weekends. */
const points = Array.from({ length: NUMBER_OF_LOOK_BACK_DAYS }, (_, day) => ({
  xCoordinate: day + 1,
  yCoordinates: [6 + ((day * 5) % 7) + (day % 7 > 4 ? 9 : 0)],
}));

/** Made-up chart behind what is said to sellers without any numbers. */
export function FakeBarChart() {
  const { formatMessage } = useIntl();
  const { spacing } = useTheme();
  const description = formatMessage(messages.exampleChart);
  return (
    <BarChart
      data={points}
      size="large"
      paddingOverrides={{ left: spacing(4.25) }}
      screenReaderDescription={description}
      screenReaderXAxisDescription={formatMessage(messages.day)}
      screenReaderYAxisDescriptions={[description]}
    />
  );
}
