import { useField } from 'formik';
import type { ReactNode } from 'react';
import { Text } from '../Text';
import { FormField, type FormFieldProps } from './FormField';
import { RadioGroup, RadioOption } from './RadioGroup';
import { Switch } from './Switch';
import { useFieldHasError } from './useFieldHasError';

type Frame = Pick<
  FormFieldProps,
  'id' | 'tooltip' | 'helpText' | 'cx' | 'testId' | 'showValidationMessage' | 'ref'
>;

export interface RadioGroupFieldProps extends Frame {
  name: string;
  label: string;
  orientation?: 'row' | 'column';
  validateOnBlur?: boolean;
  validateOnChange?: boolean;
  /** `RadioOption`s. */
  children: ReactNode;
}

export function RadioGroupField({
  name,
  label,
  orientation,
  validateOnBlur,
  validateOnChange,
  children,
  ...frame
}: RadioGroupFieldProps) {
  const [field, { error }] = useField<string>(name);
  const hasError = useFieldHasError(name, validateOnBlur, validateOnChange);
  return (
    <FormField {...frame} label={label} error={hasError && error}>
      <RadioGroup
        aria-label={label}
        name={name}
        value={field.value}
        orientation={orientation}
        onChange={field.onChange}
      >
        {children}
      </RadioGroup>
    </FormField>
  );
}

export interface SelectFieldProps extends Omit<RadioGroupFieldProps, 'children' | 'orientation'> {
  options: { value: string; label: string }[];
}

/** One of a few options, all in sight: on a phone that takes one press where a menu takes two. */
export const SelectField = ({ options, ...props }: SelectFieldProps) => (
  <RadioGroupField {...props}>
    {options.map(({ value, label }) => (
      <RadioOption key={value} value={value} aria-label={label}>
        <Text>{label}</Text>
      </RadioOption>
    ))}
  </RadioGroupField>
);

export interface SwitchFieldProps extends Frame {
  name: string;
  label: string;
  disabled?: boolean;
}

export function SwitchField({ name, label, disabled, ...frame }: SwitchFieldProps) {
  const [field, { error }] = useField<boolean>(name);
  const hasError = useFieldHasError(name);
  return (
    <FormField {...frame} error={hasError && error}>
      <Switch
        name={name}
        checked={field.value}
        disabled={disabled}
        aria-label={label}
        onChange={(event) => field.onChange(event)}
      >
        <Text cx={{ flexShrink: 1 }}>{label}</Text>
      </Switch>
    </FormField>
  );
}
