import { useAppTimingContext } from '@/analytics/performance/useAppTimingContext';
import { Box } from '@/kit/core/Box';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';

/** How long people waited for what, and what took the time. A part that isn't over yet counts as nothing. */
export function StartTimes() {
  const styles = useStyles();
  const {
    nativeLaunchTime = 0,
    otherNativeTime = 0,
    bundleExecutionTime = 0,
    jsSkeletonLoaderStartTime = 0,
    jsLoadingStartTime = 0,
    jsReadyStartTime = 0,
  } = useAppTimingContext().appStartMetrics;
  const native = nativeLaunchTime + otherNativeTime + bundleExecutionTime;
  const loading = native + jsLoadingStartTime;

  const groups = [
    {
      label: 'Time to Native Display:',
      time: Math.round(native),
      parts: [
        ['Native Launch Time:', nativeLaunchTime],
        ['Other Native Time:', otherNativeTime],
        ['Bundle Execution Time:', bundleExecutionTime],
      ] as const,
    },
    {
      label: 'Time to Skeleton Loader Display:',
      time: Math.round(native + jsSkeletonLoaderStartTime),
      parts: [['JS Skeleton Loader Time:', jsSkeletonLoaderStartTime]] as const,
    },
    {
      label: 'Time to Initial Display:',
      time: Math.round(loading),
      parts: [['JS Loading Time:', jsLoadingStartTime]] as const,
    },
    {
      label: 'Time to Full Display:',
      time: Math.round(loading + jsReadyStartTime),
      parts: [['JS Ready Time:', jsReadyStartTime]] as const,
    },
  ];

  return groups.map(({ label, time, parts }) => (
    <Box key={label} cx={styles.group}>
      <Text>{`${label} ${time / 1000}s`}</Text>
      {parts.map(([part, duration]) => (
        <Text key={part} variant="tertiaryBody2" color="secondary" cx={styles.part}>
          {`${part} ${Math.round(duration)}ms`}
        </Text>
      ))}
    </Box>
  ));
}

const useStyles = makeStyles(({ spacing }) => ({
  group: { marginVertical: spacing(1) },
  part: { marginLeft: spacing(2) },
}));
