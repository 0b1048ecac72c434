import { useField } from 'formik';
import { formatMoneyWithRaw, MoneyTrimType } from '@/config/format/money';
import { extractStringFromChildren } from '../extractString';
import { makeStyles } from '../theme/makeStyles';
import { FormField } from './FormField';
import { type FieldEvent, getEventValue, setEventValue } from './fieldEvent';
import { Input } from './Input';
import type { TextFieldProps } from './TextField';
import { useFieldHasError } from './useFieldHasError';
import { useFormInput } from './useFormInput';
import { useTextField } from './useTextField';

const defaultFormatter = (text: string) => formatMoneyWithRaw(text, MoneyTrimType.NoTrim)?.moneyText ?? '';

export type PriceFieldProps = Omit<
  TextFieldProps,
  'type' | 'showCheckMark' | 'CheckIconProps' | 'showCharCounter' | 'maxLength' | 'showRequiredState'
> & {
  /** "small" sets the amount like any other text; else it stands large in the middle. */
  variant?: 'small' | 'large';
  /** Formats the typed amount. It must leave its own output as it is: the form holds the formatted text. */
  format?: (text: string) => string;
  autoFocus?: boolean;
  disabled?: boolean;
};

export function PriceField({
  name,
  label,
  'aria-label': ariaLabel,
  variant = 'large',
  format = defaultFormatter,
  validateOnBlur = true,
  validateOnChange,
  autoFocus,
  disabled,
  InputProps: inputProps = {},
  ...frame
}: PriceFieldProps) {
  const { onChange, onBlur, inputRef: callersRef, ...input } = inputProps;
  const styles = useStyles();
  const [{ value }, { error }] = useField<string | undefined>(name);
  const hasError = useFieldHasError(name, validateOnBlur, validateOnChange);
  const form = useTextField(name);
  const { inputRef, onSubmitEditing } = useFormInput(name, callersRef);

  const change = (event: FieldEvent) => {
    const formatted = setEventValue(event, format(getEventValue(event)));
    onChange?.(formatted);
    form.onChange(formatted);
  };

  return (
    <FormField {...frame} label={label} error={hasError && error}>
      <Input
        id={frame.id}
        name={name}
        value={format(value ?? '')}
        inputMode="decimal"
        aria-label={ariaLabel ?? extractStringFromChildren(label)}
        error={hasError}
        autoFocus={autoFocus}
        disabled={disabled}
        inputRef={inputRef}
        onSubmitEditing={onSubmitEditing}
        textCx={variant === 'large' && styles.large}
        {...input}
        onChange={change}
        onBlur={(event) => {
          onBlur?.(event);
          form.onBlur(event);
        }}
      />
    </FormField>
  );
}

const useStyles = makeStyles(({ typography }) => ({
  large: { ...typography.h2, textAlign: 'center', marginVertical: 8 },
}));
