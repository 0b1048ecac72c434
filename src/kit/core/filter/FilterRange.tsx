import { useEffect, useEffectEvent, useState } from 'react';
import { useIntl } from 'react-intl';
import { type ObjectSchema, ValidationError } from 'yup';
import { Box, type BoxProps } from '../Box';
import { Button } from '../Button';
import { ErrorText } from '../form/ErrorText';
import { FormLabel } from '../form/FormLabel';
import { Input, type InputProps } from '../form/Input';
import { IconButton } from '../IconButton';
import { Clear } from '../icons/Clear';
import { Text } from '../Text';
import { makeStyles } from '../theme/makeStyles';
import { filterMessages } from './filter.messages';
import { formatRange, isSameRange, moneyInputFormatter, type Range } from './formatRange';

export interface FilterRangeProps extends BoxProps {
  /** The range that is applied now. */
  value: Range;
  onChange: (range: Required<Range>) => void;
  validationSchema?: ObjectSchema<object>;
  /** Told whether the typed range is valid; `onChange` gets valid ranges only. */
  onValidityChange?: (isValid: boolean) => void;
  /** True reports every change, false waits for "Go". */
  submitOnChange?: boolean;
  formattedInputType?: 'money';
  MinInputProps?: InputProps;
  MaxInputProps?: InputProps;
}

const problemOf = (schema: ObjectSchema<object> | undefined, range: Required<Range>) => {
  try {
    schema?.validateSync({ min: range.min || undefined, max: range.max || undefined });
    return undefined;
  } catch (error) {
    if (error instanceof ValidationError) return error.message;
    throw error;
  }
};

export function FilterRange({
  value,
  onChange,
  validationSchema,
  onValidityChange,
  submitOnChange = true,
  formattedInputType: type,
  MinInputProps,
  MaxInputProps,
  ...props
}: FilterRangeProps) {
  const styles = useStyles();
  const { formatMessage } = useIntl();
  const applied = formatRange(type, value);
  const [typed, setTyped] = useState(applied);
  const [lastApplied, setLastApplied] = useState(applied);
  // A range applied from outside, as by "Reset", replaces what was typed; one's own comes back as typed.
  if (applied.min !== lastApplied.min || applied.max !== lastApplied.max) {
    setLastApplied(applied);
    if (!isSameRange(type, applied, typed)) setTyped(applied);
  }
  const problem = problemOf(validationSchema, typed);
  const isValid = problem === undefined;
  const reportValidity = useEffectEvent(() => onValidityChange?.(isValid));
  useEffect(() => reportValidity(), [isValid]);

  const change = (end: keyof Range, text: string) => {
    const next = { ...typed, [end]: type === 'money' ? (moneyInputFormatter(text) ?? '') : text };
    setTyped(next);
    if (submitOnChange && !problemOf(validationSchema, next)) onChange(next);
  };

  const ends = [
    { end: 'min', name: filterMessages.minimum, clear: filterMessages.clearMinimum, input: MinInputProps },
    { end: 'max', name: filterMessages.maximum, clear: filterMessages.clearMaximum, input: MaxInputProps },
  ] as const;
  const [minimum, maximum] = ends.map(({ end, name, clear, input }) => (
    <Box key={end} cx={styles.end}>
      <FormLabel>{formatMessage(name)}</FormLabel>
      <Input
        inputMode="decimal"
        {...input}
        aria-label={formatMessage(name)}
        value={typed[end]}
        error={!isValid}
        onChange={({ target }) => change(end, target.value)}
        endAdornment={
          typed[end] !== '' && (
            <IconButton aria-label={formatMessage(clear)} cx={styles.clear} onClick={() => change(end, '')}>
              <Clear fontSize="small" cx={styles.clearIcon} />
            </IconButton>
          )
        }
      />
    </Box>
  ));

  return (
    <Box {...props}>
      <Box cx={styles.row}>
        {minimum}
        <Text cx={styles.to}>{formatMessage(filterMessages.to)}</Text>
        {maximum}
        {!submitOnChange && (
          <Button
            size="large"
            aria-label={formatMessage(filterMessages.submit)}
            disabled={!isValid}
            onClick={() => onChange(typed)}
          >
            {formatMessage(filterMessages.go)}
          </Button>
        )}
      </Box>
      <ErrorText cx={styles.problem}>{problem}</ErrorText>
    </Box>
  );
}

const useStyles = makeStyles(({ palette, spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: spacing(1) },
  end: { flex: 1, minWidth: 0, gap: spacing(0.5) },
  to: { marginBottom: spacing(1.5) },
  /** Clear button, whose touch area fills the end of the input's frame. */
  clear: { width: 44, height: 44, marginRight: spacing(-1.5) },
  clearIcon: { color: palette.common.basalt },
  problem: { marginTop: spacing(1) },
}));
