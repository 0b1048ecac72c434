import { TextField, type TextFieldProps } from '@/kit/core/form/TextField';
import { usePostServiceContext } from '../PostServiceContext';
import { SERVICE_POSTING_INPUT_ACCESSORY_VIEW_ID } from '../ServicePostKeys';

/** A text field that the bar above the keyboard and the search for mistakes reach. */
export function ServiceTextField({ InputProps, ...props }: TextFieldProps) {
  const { assignRef } = usePostServiceContext();
  return (
    <TextField
      id={props.name}
      {...props}
      InputProps={{
        inputAccessoryViewID: SERVICE_POSTING_INPUT_ACCESSORY_VIEW_ID,
        inputRef: assignRef(props.name),
        ...InputProps,
      }}
    />
  );
}
