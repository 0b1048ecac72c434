import { Box } from '@/kit/core/Box';
import { WarningOutlined } from '@/kit/core/icons/WarningOutlined';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { useTheme } from '@/kit/core/theme/useTheme';
import { selectNetworkThrottle } from '@/state/slices/network';
import { useAppSelector } from '@/state/store';

/** A forgotten simulation looks like a fault of the app. */
export function ThrottlingWarning({ testId }: { testId: string }) {
  const throttle = useAppSelector(selectNetworkThrottle);
  const { contrastText } = useTheme().palette.warning;
  const styles = useStyles();
  if (throttle === 'none') return null;
  return (
    <Box cx={styles.root} testId={testId}>
      <WarningOutlined htmlColor={contrastText} />
      <Text variant="secondaryBody2" cx={styles.text}>
        {'Network throttling: '}
        <Text variant="secondaryBody1" cx={styles.text}>
          {throttle}
        </Text>
      </Text>
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing, shape }) => ({
  root: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1),
    padding: spacing(1),
    borderRadius: shape.borderRadius,
    backgroundColor: palette.warning.main,
  },
  text: { color: palette.warning.contrastText },
}));
