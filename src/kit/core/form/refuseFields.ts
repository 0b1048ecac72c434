import type { FormikHelpers, FormikValues } from 'formik';

/**
 * Says at the fields of a formik form why the server refuses them. It says nothing if one of them has been corrected
 * since it was sent.
 */
export const refuseFields = <Values extends FormikValues>(
  { setFormikState }: Pick<FormikHelpers<Values>, 'setFormikState'>,
  sent: Values,
  refusals: Readonly<Record<string, string | undefined>>,
) =>
  setFormikState((form) =>
    Object.keys(refusals).every((field) => form.values[field] === sent[field])
      ? { ...form, errors: Object.assign({}, form.errors, refusals) }
      : form,
  );
