import { Text } from '../Text';
import { Input, type InputProps } from './Input';

export interface SuffixedInputProps extends InputProps {
  /** Text behind the typed one, such as a unit. */
  suffix: string;
}

export const SuffixedInput = ({ suffix, endAdornment, ...props }: SuffixedInputProps) => (
  <Input
    {...props}
    endAdornment={
      <>
        <Text color="secondary">{suffix}</Text>
        {endAdornment}
      </>
    }
  />
);
