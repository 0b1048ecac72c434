import { Input, type InputProps } from './Input';

/** A text input without a frame, for a place that has one. Only an invalid value draws a line around it. */
export const InputBase = ({ cx, ...props }: InputProps) => (
  <Input {...props} cx={[unframed, !props.error && { boxShadow: 'none' }, cx]} />
);

const unframed = { borderWidth: 0, paddingRight: 0, paddingLeft: 0, backgroundColor: 'transparent' };
