import { Text, type TextProps } from '../Text';

export const FormHelperText = ({ error = false, ...props }: TextProps & { error?: boolean }) => (
  <Text variant="tertiaryBody2" color={error ? 'error' : 'hint'} {...props} />
);
