import { FormField } from '@/kit/core/form/FormField';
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
    <FormField error={errorText} testId={baseTestID} cx={{ flexGrow: grow }}>
      <LDFlex {...props} grow={grow} cx={[styles.frame, Boolean(errorText) && styles.wrong]} />
    </FormField>
  );
}

const useStyles = makeStyles(({ palette, shape }) => ({
  /** The frame is there without an error too, so that the content keeps its place. */
  frame: { borderWidth: 1, borderColor: 'transparent', borderRadius: shape.borderRadius },
  wrong: { borderColor: palette.text.error },
}));
