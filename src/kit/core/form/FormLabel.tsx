import type { ReactNode, Ref } from 'react';
import type { TextInstance } from 'react-native';
import { Box } from '../Box';
import { Text } from '../Text';
import type { Cx } from '../theme/cx';
import { makeStyles } from '../theme/makeStyles';
import { HelpButton } from './HelpButton';

export interface FormLabelProps {
  id?: string;
  /** Help behind a button beside the label. */
  tooltip?: ReactNode;
  tooltipIcon?: ReactNode;
  component?: 'span' | 'h2' | 'h3' | 'h4';
  cx?: Cx;
  testId?: string;
  ref?: Ref<TextInstance>;
  children: ReactNode;
}

export function FormLabel({ tooltip, tooltipIcon, cx, testId, ...props }: FormLabelProps) {
  const styles = useStyles();
  return (
    <Box cx={[styles.root, cx]}>
      <Text variant="secondaryBody1" testId={testId} cx={styles.label} {...props} />
      {tooltip ? (
        <HelpButton tooltip={tooltip} icon={tooltipIcon} testId={testId && `${testId}-tooltip`} />
      ) : null}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { flexDirection: 'row', alignItems: 'center', gap: spacing(0.5) },
  label: { flexShrink: 1 },
}));
