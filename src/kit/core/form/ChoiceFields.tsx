import { useField } from 'formik';
import { type ReactNode, type Ref, useEffect } from 'react';
import type { ViewInstance } from 'react-native';
import { Box } from '../Box';
import { useForwardRef } from '../hooks/useForwardRef';
import { Text } from '../Text';
import { useAccessibility } from '../useAccessibility';
import { FormField, type FormFieldProps } from './FormField';
import type { FieldEvent } from './fieldEvent';
import { HelpButton } from './HelpButton';
import { RadioGroup } from './RadioGroup';
import { Select, type SelectOption, type SelectProps } from './Select';
import { Switch } from './Switch';
import { useFieldHasError } from './useFieldHasError';

type Frame = Pick<
  FormFieldProps,
  'id' | 'tooltip' | 'helpText' | 'cx' | 'testId' | 'showValidationMessage' | 'ref'
>;

interface BoundFrame extends Frame {
  name: string;
  label: string;
  validateOnBlur?: boolean;
  validateOnChange?: boolean;
}

export interface RadioGroupFieldProps extends BoundFrame {
  orientation?: 'row' | 'column';
  headingComponent?: FormFieldProps['labelComponent'];
  /** `Radio`s. */
  children: ReactNode;
}

export function RadioGroupField({
  name,
  label,
  orientation,
  headingComponent = 'h3',
  validateOnBlur,
  validateOnChange,
  children,
  ...frame
}: RadioGroupFieldProps) {
  const [field, { error }] = useField<string>(name);
  const hasError = useFieldHasError(name, validateOnBlur, validateOnChange);
  return (
    <FormField {...frame} label={label} labelComponent={headingComponent} error={hasError && error}>
      <RadioGroup
        aria-label={label}
        name={name}
        value={field.value}
        orientation={orientation}
        onChange={field.onChange}
        onBlur={field.onBlur}
      >
        {children}
      </RadioGroup>
    </FormField>
  );
}

export interface SelectFieldProps extends BoundFrame {
  options: readonly SelectOption[];
  /** Shows the invalid frame without a message. */
  showRequiredState?: boolean;
  SelectProps?: Partial<Omit<SelectProps, 'onChange'>> & {
    onChange?: (event: FieldEvent, name: string) => void;
  };
}

export function SelectField({
  name,
  label,
  options,
  showRequiredState = false,
  validateOnBlur,
  validateOnChange,
  SelectProps: { onChange, ...select } = {},
  ...frame
}: SelectFieldProps) {
  const [field, { error }] = useField<string>(name);
  const hasError = useFieldHasError(name, validateOnBlur, validateOnChange);
  return (
    <FormField {...frame} label={label} error={hasError && error}>
      <Select
        id={frame.id}
        aria-label={label}
        name={name}
        value={field.value}
        options={options}
        error={hasError || showRequiredState}
        onBlur={field.onBlur}
        {...select}
        onChange={(event) => {
          field.onChange(event);
          onChange?.(event, name);
        }}
      />
    </FormField>
  );
}

export interface SwitchFieldProps extends BoundFrame {
  disabled?: boolean;
  autoFocus?: boolean;
  /** The switch itself; `ref` is the frame around it. */
  inputRef?: Ref<ViewInstance>;
}

export function SwitchField({
  name,
  label,
  disabled,
  autoFocus = false,
  inputRef,
  tooltip,
  validateOnBlur,
  validateOnChange,
  ...frame
}: SwitchFieldProps) {
  const [field, { error }] = useField<boolean>(name);
  const hasError = useFieldHasError(name, validateOnBlur, validateOnChange);
  const element = useForwardRef(inputRef);
  const { setCursorFocus } = useAccessibility();
  useEffect(() => {
    if (autoFocus) setCursorFocus(element);
  }, [autoFocus, element, setCursorFocus]);
  return (
    <FormField {...frame} error={hasError && error}>
      <Box cx={{ flexDirection: 'row', alignItems: 'center' }}>
        <Switch
          ref={element}
          name={name}
          checked={field.value}
          disabled={disabled}
          aria-label={label}
          onChange={(event) => field.onChange(event)}
          onBlur={() => field.onBlur({ target: { name } })}
          cx={{ flex: 1 }}
        >
          <Text cx={{ flexShrink: 1 }}>{label}</Text>
        </Switch>
        {tooltip ? <HelpButton tooltip={tooltip} testId={frame.testId && `${frame.testId}-tooltip`} /> : null}
      </Box>
    </FormField>
  );
}
