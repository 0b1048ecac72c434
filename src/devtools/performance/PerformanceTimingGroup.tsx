import { Box } from '@/kit/core/Box';
import { Text, type TextProps } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';

interface PerformanceTimingGroupProps {
  title: string;
  /** In milliseconds, as are the thresholds. */
  timings: readonly { label: string; value?: number }[];
  lowThreshold: number;
  highThreshold: number;
}

export function PerformanceTimingGroup({
  title,
  timings,
  lowThreshold,
  highThreshold,
}: PerformanceTimingGroupProps) {
  const styles = useStyles();
  const colorOf = (value: number): TextProps['color'] => {
    if (value === 0) return 'hint';
    if (value < lowThreshold) return 'success';
    return value > highThreshold ? 'error' : 'primary';
  };
  return (
    <Box testId="PerformanceTimingGroup">
      <Text variant="tertiaryBody1">{title}</Text>
      <Box cx={styles.timings}>
        {timings.map(({ label, value = 0 }) => (
          <Box key={label}>
            <Text variant="tertiaryBody2">{label}</Text>
            <Text variant="tertiaryBody1" color={colorOf(value)}>{`${Math.round(value) / 1000}s`}</Text>
          </Box>
        ))}
      </Box>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ timings: { flexDirection: 'row', gap: spacing(1) } }));
