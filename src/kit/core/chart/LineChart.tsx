import { G, Line, Path, SvgText } from '../svg/elements';
import { Svg } from '../svg/Svg';
import { useTheme } from '../theme/useTheme';
import { SEGMENTS } from './getInterval';
import { type Point, smoothPath } from './smoothPath';

export interface ChartLine {
  name: string;
  color: string;
  values: readonly number[];
}

export interface LineChartProps {
  lines: readonly ChartLine[];
  /** Labels below the chart, spread evenly from the first value to the last. */
  xLabels: readonly string[];
  /** Value from one grid line to the next; a multiple of it where the values reach higher. */
  yInterval: number;
  formatYLabel: (value: number) => string;
  width: number;
  height: number;
  paddingRight?: number;
  /** Name of the chart for screen readers. */
  title: string;
  testId?: string;
}

const LABEL_SIZE = 12;
const Y_LABELS = 44;
const X_LABELS = 24;
const TOP = 8;

/** Smooth lines over a grid that begins at zero, each with its colour below it. */
export function LineChart({
  lines,
  xLabels,
  yInterval,
  formatYLabel,
  width,
  height,
  paddingRight = 0,
  title,
  testId,
}: LineChartProps) {
  const { palette, typography } = useTheme();
  const ink = palette.text.primary;
  const plot = { width: Math.max(0, width - Y_LABELS - paddingRight), height: height - TOP - X_LABELS };
  const bottom = TOP + plot.height;

  // The grid's interval suits one line: it is multiplied where another reaches higher.
  const largest = Math.max(0, ...lines.flatMap(({ values }) => values));
  const step = yInterval * Math.max(1, Math.ceil(largest / (yInterval * SEGMENTS)));
  const toY = (value: number) => bottom - (value / (step * SEGMENTS)) * plot.height;
  const toX = (index: number, count: number) => Y_LABELS + (count > 1 ? index / (count - 1) : 0) * plot.width;

  const text = { fontSize: LABEL_SIZE, fontFamily: typography.fontFamily, fill: ink };
  return (
    <Svg width={width} height={height} title={title} testId={testId}>
      {Array.from({ length: SEGMENTS + 1 }, (_, index) => index * step).map((value) => (
        <G key={value}>
          <Line
            x1={Y_LABELS}
            x2={Y_LABELS + plot.width}
            y1={toY(value)}
            y2={toY(value)}
            stroke={`${ink}44`}
            strokeDasharray="5,5"
          />
          <SvgText {...text} x={Y_LABELS - 8} y={toY(value) + LABEL_SIZE / 3} textAnchor="end">
            {formatYLabel(value)}
          </SvgText>
        </G>
      ))}
      {xLabels.map((label, index) => (
        <SvgText
          key={label}
          {...text}
          x={toX(index, xLabels.length)}
          y={height - LABEL_SIZE / 2}
          textAnchor="middle"
        >
          {label}
        </SvgText>
      ))}
      {lines.map(({ name, color, values }) => {
        const points = values.map((value, index): Point => [toX(index, values.length), toY(value)]);
        const line = smoothPath(points);
        const ends = [points.at(-1), points[0]].map((point) => `L${point?.[0]},${bottom}`).join('');
        return (
          points.length > 0 && (
            <G key={name}>
              <Path d={`${line}${ends}Z`} fill={color} fillOpacity={0.2} />
              <Path d={line} fill="none" stroke={color} strokeWidth={2} strokeLinecap="round" />
            </G>
          )
        );
      })}
    </Svg>
  );
}
