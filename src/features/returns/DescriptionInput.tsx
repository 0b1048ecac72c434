import { LDInput } from '@/kit/native/LDInput';
import { INPUT_LINES } from './sizes';

interface DescriptionInputProps {
  title: string;
  help: string;
  text: string;
  error: string | undefined;
  onChange: (text: string) => void;
}

/** Text field in which one side of a return tells the other what is wrong, or why not. */
export const DescriptionInput = ({ title, help, text, error, onChange }: DescriptionInputProps) => (
  <LDInput
    title={title}
    leftHelperText={help}
    text={text}
    error={error}
    textChangeHandler={onChange}
    linesMinimum={INPUT_LINES}
  />
);
