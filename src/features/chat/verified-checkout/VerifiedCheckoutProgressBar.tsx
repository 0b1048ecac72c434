import type { Ref } from 'react';
import type { ViewInstance } from 'react-native';
import { Box } from '@/kit/core/Box';
import { ProgressBar } from '@/kit/core/ProgressBar';
import { Text } from '@/kit/core/Text';
import type { Cx } from '@/kit/core/theme/cx';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import type { CheckoutProgress } from './useVerifiedCheckoutBannerDisplayState';

interface VerifiedCheckoutProgressBarProps {
  progressBar: CheckoutProgress;
  /** Whose progress it is. */
  label: string;
  cx?: Cx;
  ref?: Ref<ViewInstance>;
}

export function VerifiedCheckoutProgressBar({
  progressBar: { stepsCompleted, totalSteps },
  label,
  cx,
  ref,
}: VerifiedCheckoutProgressBarProps) {
  const styles = useStyles();
  return (
    <Box ref={ref} cx={[styles.root, cx]}>
      <ProgressBar
        aria-label={label}
        value={totalSteps > 0 ? (stepsCompleted / totalSteps) * 100 : 0}
        cx={styles.bar}
      />
      <Text variant="tertiaryBody1" color="secondary">
        {`${stepsCompleted}/${totalSteps}`}
      </Text>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { flexDirection: 'row', alignItems: 'center', gap: spacing(0.75) },
  bar: { flex: 1 },
}));
