import { useIntl } from 'react-intl';
import { useWindowDimensions } from 'react-native';
import { LDDateFormatter } from '@/config/format/LDDateFormatter';
import { prettyNumberFormatter } from '@/config/format/numbers';
import { Box } from '@/kit/core/Box';
import { LineChart } from '@/kit/core/chart/LineChart';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { countMessage } from './itemPerformance.messages';
import {
  type ItemPerformanceRecord,
  parseItemPerformanceDataForGraph,
} from './parseItemPerformanceDataForGraph';

const HEIGHT = 176;
const PADDING = 32;

/** Large counts: from here on the numbers beside the lines need more room. */
const LARGE = 1000;

const formatDay = (date: string) => LDDateFormatter.formatToMonthAndDay(new Date(date));
const formatCount = (count: number) => prettyNumberFormatter(count, 0, false);

/** Performance graph of a listing: how often it was seen, and what came of it, as lines over the days. */
export function ItemPerformanceGraph({ itemPerf }: { itemPerf: ItemPerformanceRecord }) {
  const { formatMessage, formatNumber } = useIntl();
  const styles = useStyles();
  const window = useWindowDimensions();
  const { values, keys, colors, dates, yInterval } = parseItemPerformanceDataForGraph(itemPerf);
  if (dates.length === 0) return null;

  const extra = Math.max(...values.flat()) >= LARGE ? PADDING : 0;
  const lines = values.map((line, index) => ({
    name: keys[index] ?? '',
    color: colors[index] ?? '',
    values: line,
  }));
  const title = lines
    .map(({ name, values: counts }) =>
      formatMessage(countMessage, {
        name,
        count: formatNumber(counts.reduce((sum, count) => sum + count, 0)),
      }),
    )
    .join(', ');
  return (
    <Box cx={styles.root}>
      <LineChart
        lines={lines}
        xLabels={dates.map(formatDay)}
        yInterval={yInterval}
        formatYLabel={formatCount}
        width={window.width - extra}
        height={HEIGHT}
        paddingRight={PADDING + extra}
        title={title}
      />
      <Box aria-hidden cx={styles.legend}>
        {lines.map(({ name, color }) => (
          <Box key={name} cx={styles.entry}>
            <Box cx={[styles.dot, { backgroundColor: color }]} />
            <Text variant="tertiaryBody2">{name}</Text>
          </Box>
        ))}
      </Box>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { marginTop: 8, marginBottom: 16, gap: spacing(1) },
  legend: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: spacing(2) },
  entry: { flexDirection: 'row', alignItems: 'center', gap: spacing(0.75) },
  dot: { width: 10, height: 10, borderRadius: 5 },
}));
