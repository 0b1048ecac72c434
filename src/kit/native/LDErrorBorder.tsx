import { Box } from '@/kit/core/Box';
import { Collapse } from '@/kit/core/content/Collapse';
import { ErrorText } from '@/kit/core/form/ErrorText';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { LDFlex, type LDLayoutContainerProps } from './LDFlex';

export interface LDErrorBorderProps extends Omit<LDLayoutContainerProps, 'testID'> {
  /** Error shown under the section, which gets a red frame. */
  errorText?: string;
  baseTestID?: string;
}

export function LDErrorBorder({ errorText, baseTestID, grow, ...props }: LDErrorBorderProps) {
  const styles = useStyles();
  return (
    <Box testId={baseTestID} cx={[styles.root, { flexGrow: grow }]}>
      <LDFlex {...props} grow={grow} cx={[styles.frame, Boolean(errorText) && styles.wrong]} />
      <Collapse in={Boolean(errorText)}>
        <ErrorText>{errorText}</ErrorText>
      </Collapse>
    </Box>
  );
}

const useStyles = makeStyles(({ palette, shape, spacing }) => ({
  root: { alignSelf: 'stretch', gap: spacing(1) },
  /** The frame is there without an error too, so that the content keeps its place. */
  frame: { borderWidth: 1, borderColor: 'transparent', borderRadius: shape.borderRadius },
  wrong: { borderColor: palette.text.error },
}));
