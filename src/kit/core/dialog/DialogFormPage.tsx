import { Formik, type FormikConfig, type FormikHelpers, type FormikProps, type FormikValues } from 'formik';
import { useRef } from 'react';
import { SubmitButton } from '../form/SubmitButton';
import { DialogForm } from './DialogForm';
import { DialogPage, type DialogPageProps } from './DialogPage';

export interface DialogFormPageProps<Values extends FormikValues>
  extends Omit<DialogPageProps, 'actions'>,
    Pick<FormikConfig<Values>, 'initialValues' | 'validationSchema' | 'validateOnMount'> {
  /** Submits the form, which is busy until the promise settles. */
  onSubmit: (values: Values, form: FormikHelpers<Values>) => unknown;
  submitLabel: string;
  submitTestId?: string;
  /** False keeps a form without errors from being sent. */
  canSubmit?: (form: FormikProps<Values>) => boolean;
}

/** A page of a dialog that asks for something and sends it. */
export function DialogFormPage<Values extends FormikValues>({
  initialValues,
  validationSchema,
  validateOnMount,
  onSubmit,
  submitLabel,
  submitTestId,
  canSubmit = () => true,
  children,
  ...page
}: DialogFormPageProps<Values>) {
  const latestForm = useRef<FormikProps<Values>>(null);
  return (
    <Formik
      innerRef={latestForm}
      initialValues={initialValues}
      validationSchema={validationSchema}
      validateOnMount={validateOnMount}
      onSubmit={async (values, form) => {
        // The return key submits as well, whatever the button shows.
        if (latestForm.current && canSubmit(latestForm.current)) await onSubmit(values, form);
      }}
    >
      {(form) => (
        <DialogForm>
          <DialogPage
            {...page}
            actions={
              <SubmitButton
                fullWidth
                disabled={Object.values(form.errors).some(Boolean) || !canSubmit(form)}
                testId={submitTestId}
              >
                {submitLabel}
              </SubmitButton>
            }
          >
            {children}
          </DialogPage>
        </DialogForm>
      )}
    </Formik>
  );
}
