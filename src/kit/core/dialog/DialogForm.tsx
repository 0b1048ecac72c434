import type { BoxProps } from '../Box';
import { Form } from '../form/Form';

/** A formik form between the dialog's edges: its content scrolls, and its buttons stay in reach. */
export const DialogForm = ({ cx, ...props }: BoxProps) => (
  <Form {...props} cx={[{ flexGrow: 1, flexShrink: 1, gap: 0 }, cx]} />
);
