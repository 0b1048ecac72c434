import { useField } from 'formik';
import { useIntl } from 'react-intl';
import { removeNonNumericCharacters } from '@/config/format/phone';
import { extractStringFromChildren } from '../extractString';
import { CheckOutlined } from '../icons/CheckOutlined';
import type { SvgIconProps } from '../icons/SvgIcon';
import { useAccessibility } from '../useAccessibility';
import { FormField, type FormFieldProps } from './FormField';
import { type FieldEvent, getEventValue, setEventValue } from './fieldEvent';
import { charCounterMessage } from './form.messages';
import { Input, type InputProps } from './Input';
import { useFieldHasError } from './useFieldHasError';
import { useFormInput } from './useFormInput';
import { useTextField } from './useTextField';

/** A field has a visible label, or a name for screen readers. */
export type FieldName =
  | { label: NonNullable<FormFieldProps['label']>; 'aria-label'?: string }
  | { label?: undefined; 'aria-label': string };

export type TextFieldProps = FieldName &
  Pick<FormFieldProps, 'id' | 'tooltip' | 'helpText' | 'cx' | 'testId' | 'showValidationMessage' | 'ref'> & {
    name: string;
    type?: InputProps['type'];
    showCheckMark?: boolean;
    CheckIconProps?: SvgIconProps;
    /** Shows the invalid frame without a message. */
    showRequiredState?: boolean;
    validateOnBlur?: boolean;
    validateOnChange?: boolean;
    /** With a `mask` the form holds the digits alone. */
    InputProps?: InputProps;
  } & ({ showCharCounter: true; maxLength: number } | { showCharCounter?: false; maxLength?: number });

export function TextField({
  name,
  type,
  label,
  'aria-label': ariaLabel,
  showCheckMark = false,
  CheckIconProps,
  showCharCounter = false,
  maxLength,
  showRequiredState = false,
  validateOnBlur = true,
  validateOnChange,
  InputProps: inputProps = {},
  ...frame
}: TextFieldProps) {
  const { mask, onChange, onBlur, inputRef: callersRef, ...input } = inputProps;
  const { formatMessage } = useIntl();
  const { setMessage } = useAccessibility();
  const [{ value }, { error }] = useField<string | undefined>(name);
  const hasError = useFieldHasError(name, validateOnBlur, validateOnChange);
  const form = useTextField(name);
  const { inputRef, onSubmitEditing } = useFormInput(name, callersRef);
  const length = value?.length ?? 0;

  const change = (typed: FieldEvent) => {
    const event = mask ? setEventValue(typed, removeNonNumericCharacters(getEventValue(typed))) : typed;
    form.onChange(event);
    onChange?.(event);
  };

  const leave = (event: FieldEvent) => {
    form.onBlur(event);
    onBlur?.(event);
    if (!showCharCounter) return;
    setMessage(formatMessage(charCounterMessage, { currLength: length, maxLength: maxLength ?? 0 }));
  };

  return (
    <FormField
      {...frame}
      label={label}
      error={hasError && error}
      charCounter={showCharCounter ? { count: length, total: maxLength ?? 0 } : undefined}
    >
      <Input
        id={frame.id}
        type={type}
        name={name}
        value={mask ? mask(value ?? '') : (value ?? '')}
        mask={mask}
        maxLength={maxLength}
        aria-label={ariaLabel ?? extractStringFromChildren(label)}
        error={hasError || showRequiredState}
        endAdornment={
          showCheckMark && length > 0 && !hasError && <CheckOutlined color="primary" {...CheckIconProps} />
        }
        {...(!input.multiline && { submitBehavior: 'submit', onSubmitEditing })}
        {...input}
        inputRef={inputRef}
        onChange={change}
        onBlur={leave}
      />
    </FormField>
  );
}
