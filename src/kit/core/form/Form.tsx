import { getIn, useFormikContext } from 'formik';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Box, type BoxProps } from '../Box';
import { makeStyles } from '../theme/makeStyles';
import { FormElement } from './FormElement';
import { type Focusable, type FormFields, FormFieldsContext } from './FormFieldsContext';
import { useSubmit } from './useSubmit';

/**
 * Holds the fields of a formik form. After a refused submit the first invalid field takes the focus;
 * the return key moves from field to field and submits from the last one.
 */
export function Form({ cx, ...props }: BoxProps) {
  const styles = useStyles();
  const { errors, isSubmitting, submitCount } = useFormikContext();
  const submit = useSubmit();
  const latestSubmit = useRef(submit);
  useEffect(() => {
    latestSubmit.current = submit;
  });

  const [fields] = useState(() => new Map<string, Focusable>());
  // The context keeps its identity: fields register again when it changes.
  const [context] = useState<FormFields>(() => ({
    register: (name, field) => {
      fields.set(name, field);
      return () => fields.delete(name);
    },
    advanceFrom: (name) => {
      const names = [...fields.keys()];
      const next = fields.get(names[names.indexOf(name) + 1] ?? '');
      if (next) next.focus();
      else latestSubmit.current();
    },
  }));

  const focusFirstInvalid = useEffectEvent(() => {
    const invalid = [...fields].find(([name]) => getIn(errors, name));
    invalid?.[1].focus();
  });
  useEffect(() => {
    if (submitCount > 0 && !isSubmitting) focusFirstInvalid();
  }, [submitCount, isSubmitting]);

  return (
    <FormFieldsContext value={context}>
      <FormElement onSubmit={submit}>
        <Box {...props} cx={[styles.root, cx]} />
      </FormElement>
    </FormFieldsContext>
  );
}

const useStyles = makeStyles(({ spacing }) => ({ root: { gap: spacing(2) } }));
