import { TextField, type TextFieldProps } from '@/kit/core/form/TextField';
import { usePostServiceContext } from '../PostServiceContext';
import { InputAccessoryView } from './InputAccessoryView';

/** A text field that the bar above the keyboard and the search for mistakes reach. */
export function ServiceTextField({ InputProps, ...props }: TextFieldProps) {
  const { assignRef, focusField } = usePostServiceContext();
  return (
    <TextField
      id={props.name}
      {...props}
      InputProps={{
        keyboardBar: (id) => <InputAccessoryView nativeID={id} focusField={focusField} />,
        inputRef: assignRef(props.name),
        ...InputProps,
      }}
    />
  );
}
