import { type ReactNode, useEffect, useId, useRef } from 'react';
import { useIntl } from 'react-intl';
import { Box, type BoxProps } from '../Box';
import { extractStringFromChildren } from '../extractString';
import { makeStyles } from '../theme/makeStyles';
import { useAccessibility } from '../useAccessibility';
import { FieldMessagesContext } from './FieldMessagesContext';
import { FormHelperText } from './FormHelperText';
import { FormLabel, type FormLabelProps } from './FormLabel';
import { formMessages } from './form.messages';
import { useRepeatedRefusal } from './useRepeatedRefusal';

export interface FormFieldProps extends BoxProps {
  label?: ReactNode;
  /** Makes the label a heading, to which screen readers can jump. */
  labelComponent?: FormLabelProps['component'];
  /** The message to show; nothing shows for an empty one. */
  error?: string | false;
  helpText?: ReactNode;
  /** Text at the right, where a counter would stand. */
  endText?: string;
  tooltip?: ReactNode;
  tooltipIcon?: ReactNode;
  charCounter?: { count: number; total: number };
  /** False leaves the message to the caller. */
  showValidationMessage?: boolean;
}

/** What stands around every control: its label above; help, error and counter below. */
export function FormField({
  id,
  label,
  labelComponent,
  error,
  helpText,
  tooltip,
  tooltipIcon,
  charCounter,
  endText,
  showValidationMessage = true,
  testId,
  cx,
  children,
  ...props
}: FormFieldProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const { setMessage } = useAccessibility();
  const name = extractStringFromChildren(label);
  const message = error && name ? error.replace('This field', () => name) : error;
  const errorLine = showValidationMessage && message && `${formatMessage(formMessages.error)}: ${message}`;

  // Errors that come and go while someone types are said once.
  const said = useRef<string>(undefined);
  useEffect(() => {
    if (!errorLine || errorLine === said.current) return;
    said.current = errorLine;
    setMessage(errorLine);
  }, [errorLine, setMessage]);
  useRepeatedRefusal(errorLine);

  const ownId = useId();
  const helpId = `${id ?? ownId}-helper-text`;
  const errorId = `${id ?? ownId}-error`;
  const messages = {
    ids: [helpText ? helpId : '', errorLine ? errorId : ''].filter(Boolean),
    text: [extractStringFromChildren(helpText), errorLine].filter(Boolean).join('. '),
    isInvalid: Boolean(error),
  };
  const counter = charCounter ? `${charCounter.count}/${charCounter.total}` : endText;

  return (
    <Box {...props} id={id && `${id}-field`} testId={testId} cx={[styles.root, cx]}>
      {label ? (
        <FormLabel
          component={labelComponent}
          tooltip={tooltip}
          tooltipIcon={tooltipIcon}
          testId={testId && `${testId}-label`}
        >
          {label}
        </FormLabel>
      ) : null}
      <FieldMessagesContext value={messages}>{children}</FieldMessagesContext>
      {(helpText || errorLine || counter) && (
        <Box cx={styles.below}>
          <Box cx={styles.messages}>
            {helpText ? <FormHelperText id={helpId}>{helpText}</FormHelperText> : null}
            {errorLine && (
              <FormHelperText error id={errorId}>
                {errorLine}
              </FormHelperText>
            )}
          </Box>
          {counter && <FormHelperText id={id && `${id}-char-count`}>{counter}</FormHelperText>}
        </Box>
      )}
    </Box>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  root: { alignSelf: 'stretch', gap: spacing(1) },
  below: { flexDirection: 'row', gap: spacing(1) },
  messages: { flex: 1, gap: spacing(0.5) },
}));
