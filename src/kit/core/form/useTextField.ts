import { useField } from 'formik';
import { afterPress } from './afterPress';
import type { FieldEvent } from './fieldEvent';

/** Binds an `Input` to the form's field of that name. */
export function useTextField(name: string) {
  const [field] = useField<string>(name);
  const bind = (event: FieldEvent): FieldEvent => ({ ...event, target: { ...event.target, name } });
  return {
    onChange: (event: FieldEvent) => field.onChange(bind(event)),
    onBlur: (event: FieldEvent) => afterPress(() => field.onBlur(bind(event))),
  };
}
