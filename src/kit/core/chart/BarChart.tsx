import { useIntl } from 'react-intl';
import Animated, { cubicBezier } from 'react-native-reanimated';
import { Box, type BoxProps } from '../Box';
import { AxisLabel } from './AxisLabel';
import { ChartTable } from './ChartTable';
import { chartDescriptionMessage } from './chart.messages';
import type { ChartPoint } from './chartPoint';
import { getInterval, SEGMENTS } from './getInterval';
import { type BarChartSize, useBarChartSize } from './useBarChartSize';
import { type BarChartThemeOptions, useBarChartTheme } from './useBarChartTheme';

export interface BarChartProps
  extends Omit<BoxProps, 'children' | 'onLayout'>,
    Pick<BarChartThemeOptions, 'paddingOverrides' | 'yAxisLabelAppendedText'> {
  data: readonly ChartPoint[];
  size: BarChartSize;
  /** The range of the values; without it the chart chooses one that suits them. */
  domain?: readonly [least: number, most: number];
  /** Bars grow and shrink when the data changes. */
  animated?: boolean;
  /** Draws nothing in place of a chart without data. */
  collapseWhenNoData?: boolean;
  /** What the chart shows, in the middle of a sentence. */
  screenReaderDescription: string;
  screenReaderXAxisDescription: string;
  screenReaderYAxisDescriptions: readonly string[];
}

const BAR_SHARE = 0.8;
const LABEL_WIDTH = 40;
/** Distance between the labels and the bars. */
const GAP = 8;
/** Highest value below which the grid has a line for each whole number. */
const LOW = 5;

const growth = {
  transitionProperty: 'height',
  transitionDuration: 750,
  transitionTimingFunction: cubicBezier(0.16, 1, 0.3, 1),
} as const;

/** Bars over days or other points; those of a further series stand before the ones of the first. */
export function BarChart({
  data,
  size,
  domain,
  paddingOverrides,
  animated = false,
  collapseWhenNoData = false,
  screenReaderDescription,
  screenReaderXAxisDescription,
  screenReaderYAxisDescriptions,
  yAxisLabelAppendedText,
  cx,
  testId,
  ...props
}: BarChartProps) {
  const { formatMessage } = useIntl();
  const { width, height, containerProps } = useBarChartSize(size);
  const { labelHeight, barProps, axisProps } = useBarChartTheme({
    width,
    datumCount: data.length,
    paddingOverrides,
    yAxisLabelAppendedText,
  });
  const { padding, slot, headroom, colorScale } = barProps;

  const highestStack = Math.max(
    0,
    ...data.map(({ yCoordinates }) => yCoordinates.reduce((a, b) => a + b, 0)),
  );
  const interval = highestStack < LOW ? 1 : getInterval(highestStack);
  const [least, most] = domain ?? [0, interval * SEGMENTS];
  const plotHeight = height - padding.top - padding.bottom - headroom;
  const toHeight = (value: number) => Math.max(0, ((value - least) / (most - least)) * plotHeight);
  const ticks = Array.from(
    { length: SEGMENTS + 1 },
    (_, index) => least + (index * (most - least)) / SEGMENTS,
  );
  // Labels that would lie over each other are left out.
  const labelEvery = slot > 0 ? Math.ceil(LABEL_WIDTH / slot) : 1;

  const isEmpty = data.length === 0;
  return (
    <Box {...props} {...containerProps} cx={cx} testId={testId}>
      {isEmpty && !collapseWhenNoData && <Box cx={{ width, height }} testId={testId && `${testId}.spacer`} />}
      {!isEmpty && (
        <Box
          accessible
          role="img"
          aria-label={formatMessage(chartDescriptionMessage, { screenReaderDescription })}
          cx={{ height }}
        >
          {ticks.map((value) => (
            <AxisLabel
              key={value}
              align="right"
              left={0}
              width={padding.left - GAP}
              bottom={padding.bottom + toHeight(value) - labelHeight / 2}
            >
              {axisProps.dependentAxisTickFormat(value)}
            </AxisLabel>
          ))}
          {data.flatMap(({ xCoordinate, yCoordinates }, index) =>
            yCoordinates.map((value, series) => (
              <Animated.View
                key={`${xCoordinate} ${screenReaderYAxisDescriptions[series]}`}
                style={[
                  {
                    position: 'absolute',
                    left: padding.left + (index + (1 - BAR_SHARE) / 2) * slot,
                    bottom: padding.bottom,
                    width: slot * BAR_SHARE,
                    height: toHeight(value),
                    borderRadius: 2,
                    backgroundColor: colorScale[series % colorScale.length],
                  },
                  animated && growth,
                ]}
              />
            )),
          )}
          {data.map(
            ({ xCoordinate }, index) =>
              slot > 0 &&
              index % labelEvery === 0 && (
                <AxisLabel
                  key={String(xCoordinate)}
                  align="center"
                  left={padding.left + (index + 0.5) * slot - LABEL_WIDTH / 2}
                  width={LABEL_WIDTH}
                  bottom={padding.bottom - labelHeight - GAP / 2}
                >
                  {xCoordinate instanceof Date
                    ? axisProps.independentAxisTickFormat(xCoordinate)
                    : xCoordinate}
                </AxisLabel>
              ),
          )}
        </Box>
      )}
      {!isEmpty && (
        <ChartTable
          data={data}
          caption={screenReaderDescription}
          xHeading={screenReaderXAxisDescription}
          yHeadings={screenReaderYAxisDescriptions}
        />
      )}
    </Box>
  );
}
