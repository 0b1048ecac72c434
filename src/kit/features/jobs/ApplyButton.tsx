import type { Ref } from 'react';
import { useIntl } from 'react-intl';
import type { AccessibilityProps, ViewInstance } from 'react-native';
import { Box } from '@/kit/core/Box';
import { Button } from '@/kit/core/Button';
import { Text } from '@/kit/core/Text';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { type ApplyAction, findApplyAction } from './applyActions';
import { applyFooterMessage } from './jobs.messages';

export interface ApplyButtonProps extends AccessibilityProps {
  actionType?: ApplyAction;
  /** Button text in place of the action's own. */
  buttonLabel?: string;
  onClick: () => void;
  loading?: boolean;
  testId?: string;
  ref?: Ref<ViewInstance>;
}

/** Applies to a job, and says beforehand where that leads. */
export function ApplyButton({
  actionType,
  buttonLabel,
  onClick,
  loading,
  testId,
  ...props
}: ApplyButtonProps) {
  const { formatMessage } = useIntl();
  const styles = useStyles();
  const { icon, label, redirect } = findApplyAction(actionType);
  const cta = buttonLabel || formatMessage(label);
  return (
    <Box {...props} cx={styles.root} testId={testId}>
      <Button
        variant="primary"
        size="large"
        fullWidth
        startIcon={icon}
        loading={loading}
        onClick={onClick}
        testId={testId && `${testId}Button`}
      >
        {cta}
      </Button>
      <Text variant="tertiaryBody2" color="secondary" align="center" testId={testId && `${testId}FooterText`}>
        {formatMessage(applyFooterMessage, { cta, redirect: formatMessage(redirect) })}
      </Text>
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ root: { gap: spacing(1) } }));
