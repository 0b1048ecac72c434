import { Box } from '@/kit/core/Box';
import { makeStyles } from '@/kit/core/theme/makeStyles';
import { ErrorLine } from './ErrorLine';
import { LDFlex, type LDLayoutContainerProps } from './LDFlex';

export interface LDErrorBorderProps extends Omit<LDLayoutContainerProps, 'testID'> {
  /** Frames the section as wrong and stands under it. */
  errorText?: string;
  baseTestID?: string;
}

export function LDErrorBorder({ errorText, baseTestID, grow, ...props }: LDErrorBorderProps) {
  const styles = useStyles();
  return (
    <Box testId={baseTestID} cx={[styles.root, { flexGrow: grow }]}>
      <LDFlex {...props} grow={grow} cx={[styles.frame, Boolean(errorText) && styles.wrong]} />
      {errorText ? <ErrorLine baseTestID={baseTestID && `${baseTestID}.error`}>{errorText}</ErrorLine> : null}
    </Box>
  );
}

const useStyles = makeStyles(({ palette, shape, spacing }) => ({
  root: { gap: spacing(0.5) },
  /** Also there while nothing is wrong, so that the content keeps its place. */
  frame: { borderWidth: 1, borderColor: 'transparent', borderRadius: shape.borderRadius },
  wrong: { borderColor: palette.text.error },
}));
