import { TextField, type TextFieldProps } from '@/kit/core/form/TextField';
import { useJobFormFields } from './JobFormFieldsContext';

/** Text field of the job form that is found when something is wrong with it. */
export function JobTextField({ InputProps, ...props }: TextFieldProps) {
  const assignRef = useJobFormFields();
  return (
    <TextField id={props.name} {...props} InputProps={{ inputRef: assignRef(props.name), ...InputProps }} />
  );
}
