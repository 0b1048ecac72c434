import { useField } from 'formik';
import { useState } from 'react';
import { useIntl } from 'react-intl';
import { extractStringFromChildren } from '../extractString';
import { FormField, type FormFieldProps } from '../form/FormField';
import { useFieldHasError } from '../form/useFieldHasError';
import { useAccessibility } from '../useAccessibility';
import { charCounterMessage } from './editor.messages';
import { TextEditor, type TextEditorProps } from './TextEditor';

/** Formatted text as a form holds it; its error has the same members. */
export interface RichText {
  html: string;
  raw: string;
}

export type TextEditorFieldProps = Pick<
  FormFieldProps,
  'id' | 'label' | 'tooltip' | 'helpText' | 'cx' | 'testId' | 'showValidationMessage' | 'ref'
> &
  Pick<TextEditorProps, 'placeholder' | 'value' | 'onChange'> & {
    name: string;
    validateOnBlur?: boolean;
    validateOnChange?: boolean;
    /** The editor's `maxLength` cuts the text; the field's own is only for the counter. */
    TextEditorProps?: TextEditorProps;
  } & ({ showCharCounter: true; maxLength: number } | { showCharCounter?: false; maxLength?: number });

export function TextEditorField({
  name,
  label,
  placeholder,
  value,
  onChange,
  maxLength = 0,
  showCharCounter = false,
  validateOnBlur,
  validateOnChange,
  TextEditorProps: editorProps,
  testId,
  ...frame
}: TextEditorFieldProps) {
  const { formatMessage } = useIntl();
  const { setMessage } = useAccessibility();
  const [, , { setValue, setTouched }] = useField<RichText | undefined>(name);
  const [, { error }] = useField(`${name}.raw`);
  const hasError = useFieldHasError(name, validateOnBlur, validateOnChange);
  const [length, setLength] = useState(0);

  const change = (html: string, raw: string) => {
    setLength(raw.length);
    setValue({ html, raw });
    onChange?.(html, raw);
  };
  const leave = () => {
    setTouched(true);
    if (showCharCounter) setMessage(formatMessage(charCounterMessage, { currLength: length, maxLength }));
  };

  return (
    <FormField
      {...frame}
      role="group"
      aria-label={extractStringFromChildren(label)}
      label={label}
      error={hasError && error}
      charCounter={showCharCounter ? { count: length, total: maxLength } : undefined}
      testId={testId}
    >
      <TextEditor
        id={name}
        placeholder={placeholder}
        value={value}
        onChange={change}
        onBlur={leave}
        {...editorProps}
        testId={testId && `${testId}Editor`}
      />
    </FormField>
  );
}
