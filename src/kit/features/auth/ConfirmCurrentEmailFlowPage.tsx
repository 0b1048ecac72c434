import type { ReactElement, Ref } from 'react';
import type { ViewInstance } from 'react-native';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';

interface ConfirmCurrentEmailFlowPageProps {
  icon: ReactElement;
  titleText: string;
  bodyText: string;
  /** A button needs both its text and its action. */
  primaryButtonText?: string;
  primaryButtonAction?: () => Promise<unknown>;
  secondaryButtonText?: string;
  secondaryButtonAction?: () => void;
  ariaButtonLabel?: string;
  /** Moves the main button to the bottom. */
  expandVertically?: boolean;
  testId?: string;
  ref?: Ref<ViewInstance>;
}

/** One step of confirming an e-mail address. */
export function ConfirmCurrentEmailFlowPage({
  icon,
  titleText,
  bodyText,
  primaryButtonText,
  primaryButtonAction,
  secondaryButtonText,
  secondaryButtonAction,
  ariaButtonLabel,
  expandVertically = false,
  testId,
  ref,
}: ConfirmCurrentEmailFlowPageProps) {
  const styles = useStyles();
  const { run, loading } = useSingleAction(async () => primaryButtonAction?.());
  return (
    <Box ref={ref} cx={styles.root}>
      {icon}
      <Text variant="h4" component="h2" align="center" cx={styles.title}>
        {titleText}
      </Text>
      <Text align="center" cx={styles.next}>
        {bodyText}
      </Text>
      {secondaryButtonText && secondaryButtonAction && (
        <Button
          variant="flat"
          aria-label={ariaButtonLabel}
          onClick={secondaryButtonAction}
          testId={testId && `${testId}secondary-button`}
          cx={styles.next}
        >
          {secondaryButtonText}
        </Button>
      )}
      {expandVertically && <Box cx={styles.gap} />}
      {primaryButtonText && primaryButtonAction && (
        <Button
          fullWidth
          variant={loading ? 'secondary' : 'primary'}
          loading={loading}
          aria-label={ariaButtonLabel}
          onClick={run}
          testId={testId && `${testId}button`}
          cx={styles.next}
        >
          {primaryButtonText}
        </Button>
      )}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { width: '100%', flexGrow: 1, alignItems: 'center' },
  title: { marginTop: spacing(3) },
  next: { marginTop: spacing(2) },
  gap: { flexGrow: 1 },
}));
