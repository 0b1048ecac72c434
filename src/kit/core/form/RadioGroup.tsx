import { createContext, use } from 'react';
import { Box, type BoxProps } from '../Box';
import { type ChoiceProps, Radio } from './Choice';
import { type FieldEvent, fieldEvent } from './fieldEvent';

interface Group {
  value?: string;
  choose: (value: string) => void;
}

/** What a choice knows of its group. */
export const GroupContext = createContext<Group>({ choose: () => undefined });

export type RadioGroupProps = Omit<BoxProps, 'aria-label'> & {
  'aria-label': string;
  name?: string;
  value?: string;
  orientation?: 'row' | 'column';
  onChange?: (event: FieldEvent, value: string) => void;
};

/** One choice of several `RadioOption`s, which may stand in any layout inside. */
export function RadioGroup({ name, value, orientation = 'column', onChange, cx, ...props }: RadioGroupProps) {
  const choose = (next: string) => onChange?.(fieldEvent(name, next), next);
  return (
    <GroupContext value={{ value, choose }}>
      <Box role="radiogroup" {...props} cx={[{ flexDirection: orientation }, cx]} />
    </GroupContext>
  );
}

export function RadioOption(props: Omit<ChoiceProps<string>, 'checked' | 'onChange'> & { value: string }) {
  const group = use(GroupContext);
  const name = { children: props.children, 'aria-label': props['aria-label'] ?? props.value };
  return (
    <Radio
      {...props}
      {...name}
      checked={group.value === props.value}
      onChange={(_, value) => group.choose(value)}
    />
  );
}
