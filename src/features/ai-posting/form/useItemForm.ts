import { useFormikContext } from 'formik';
import { useEffect, useEffectEvent, useRef } from 'react';
import type { EditedFields } from '../item/changeItem';
import { usePhoenixPostFlow } from '../PhoenixPostFlowContext';

export const editedFieldsOf = ({
  title,
  description,
  price,
  condition,
  categoryId,
  location,
}: EditedFields): EditedFields => ({ title, description, price, condition, categoryId, location });

/**
 * The form of the item. What is edited goes into the item when a field is left, and at once with a pick. Advice may
 * have arrived since a sheet was opened: only what was changed in it counts.
 */
export function useItemForm() {
  const { values, setValues } = useFormikContext<EditedFields>();
  const { setItem } = usePhoenixPostFlow();
  return {
    values,
    save(changes: Partial<EditedFields>) {
      setItem(changes);
      void setValues((latest) => ({ ...latest, ...changes }));
    },
  };
}

/** Brings into the form what advice has changed, unless the seller is just changing it. */
export function useFollowItem() {
  const { item } = usePhoenixPostFlow();
  const { values, setValues } = useFormikContext<EditedFields>();
  const known = useRef(editedFieldsOf(item));

  const follow = useEffectEvent((next: EditedFields) => {
    const before = known.current;
    known.current = next;
    const isFresh = <Field extends keyof EditedFields>(field: Field) =>
      next[field] !== before[field] && values[field] === before[field];
    const fields = (Object.keys(next) as (keyof EditedFields)[]).filter(isFresh);
    if (!fields.length) return;
    void setValues({ ...values, ...Object.fromEntries(fields.map((field) => [field, next[field]])) });
  });
  useEffect(() => follow(editedFieldsOf(item)), [item]);
}
