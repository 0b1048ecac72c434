import { useField } from 'formik';
import { Children, type ReactNode } from 'react';
import { FormField, type FormFieldProps } from './FormField';
import type { FieldEvent } from './fieldEvent';
import { RadioGroup, type RadioGroupProps } from './RadioGroup';
import { SegmentContext } from './ToggleButton';
import { useFieldHasError } from './useFieldHasError';

/** A few `ToggleButton`s joined into one bar, of which one is chosen. */
export function ToggleButtonGroup({ children, ...props }: RadioGroupProps) {
  const buttons = Children.toArray(children);
  return (
    <RadioGroup {...props} orientation="row">
      {Children.map(children, (button, index) => (
        <SegmentContext value={{ isFirst: index === 0, isLast: index === buttons.length - 1 }}>
          {button}
        </SegmentContext>
      ))}
    </RadioGroup>
  );
}

export interface ToggleButtonFieldProps extends Pick<FormFieldProps, 'helpText' | 'cx' | 'testId' | 'ref'> {
  /** Name of the form's field. */
  id: string;
  label: string;
  onChange?: (event: FieldEvent, value: string) => void;
  /** `ToggleButton`s. */
  children: ReactNode;
}

export function ToggleButtonField({ id, label, onChange, children, ...frame }: ToggleButtonFieldProps) {
  const [field, { error }] = useField<string>(id);
  const hasError = useFieldHasError(id);
  return (
    <FormField {...frame} id={id} label={label} error={hasError && error}>
      <ToggleButtonGroup
        aria-label={label}
        name={id}
        value={field.value}
        onChange={(event, value) => {
          field.onChange(event);
          onChange?.(event, value);
        }}
      >
        {children}
      </ToggleButtonGroup>
    </FormField>
  );
}
