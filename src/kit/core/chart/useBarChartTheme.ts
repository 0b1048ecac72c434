import { formatShortNumber } from '@/config/format/numbers';
import { useTheme } from '../theme/useTheme';

export interface ChartInsets {
  left: number;
  right: number;
  top: number;
  bottom: number;
}

export interface BarChartThemeOptions {
  width: number;
  /** How many points stand side by side. */
  datumCount: number;
  paddingOverrides?: Partial<ChartInsets>;
  yAxisLabelAppendedText?: string;
}

/** The colours, room and labels of bar charts. */
export function useBarChartTheme({
  width,
  datumCount,
  paddingOverrides,
  yAxisLabelAppendedText = '',
}: BarChartThemeOptions) {
  const { palette, spacing, typography } = useTheme();
  const { rorazodOruraPressed, larchYellowPressed } = palette.common;
  const padding: ChartInsets = {
    left: spacing(6),
    right: 0,
    top: spacing(2),
    bottom: spacing(4),
    ...paddingOverrides,
  };
  return {
    labelHeight: typography.secondaryBody2.lineHeight,
    barProps: {
      /** Bar colours, one for each series. */
      colorScale: [rorazodOruraPressed, larchYellowPressed],
      padding,
      /** Width of each point's place, in which its bar stands. */
      slot: datumCount > 0 ? Math.max(0, width - padding.left - padding.right) / datumCount : 0,
      /** Space above the highest bar. */
      headroom: spacing(4),
    },
    axisProps: {
      independentAxisTickFormat: (date: Date) => `${date.getMonth() + 1}/${date.getDate()}`,
      dependentAxisTickFormat: (value: number) =>
        `${formatShortNumber(value, { includePlus: false, numberOfDecimalPlaces: 1, trimZeroDecimals: true })}${yAxisLabelAppendedText}`,
    },
  };
}
