import { Box, type BoxProps } from '../Box';
import { useFocusLeave } from '../hooks/useFocusLeave';
import { useFieldDescription } from './FieldMessagesContext';
import { type FieldEvent, fieldEvent } from './fieldEvent';
import { RadioGroupContext } from './RadioGroupContext';

export type RadioGroupProps = Omit<BoxProps, 'onBlur'> &
  ({ 'aria-label': string } | { 'aria-labelledby': string }) & {
    name?: string;
    value?: string;
    orientation?: 'row' | 'column';
    onChange?: (event: FieldEvent, value: string) => void;
    /** Called once the focus has left the group, not while it moves between its radios. */
    onBlur?: (event: FieldEvent) => void;
  };

/** For `pressByKey`: lists whose choice closes them don't have it, as the arrow keys would never get past the next row. */
const choosesByArrow = { dataSet: { choosesByArrow: true } };

/** One choice of several `Radio`s, which may stand in any layout inside. */
export function RadioGroup({
  name,
  value,
  orientation = 'column',
  onChange,
  onBlur,
  cx,
  ...props
}: RadioGroupProps) {
  const choose = (next: string) => onChange?.(fieldEvent(name, next), next);
  const focusEvents = useFocusLeave(() => onBlur?.(fieldEvent(name, value ?? '')));
  const description = useFieldDescription();
  return (
    <RadioGroupContext value={{ value, choose }}>
      <Box
        role="radiogroup"
        {...choosesByArrow}
        {...description}
        {...props}
        {...focusEvents}
        cx={[{ flexDirection: orientation }, cx]}
      />
    </RadioGroupContext>
  );
}
