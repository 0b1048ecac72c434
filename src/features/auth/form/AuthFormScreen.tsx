import { Formik, type FormikHelpers, type FormikValues } from 'formik';
import { LDScreen } from '@/frame/LDScreen';
import { refuseFields } from '@/kit/core/form/refuseFields';
import { useSingleAction } from '@/kit/core/hooks/useSingleAction';
import { AuthScreen, AuthScreenContent, AuthScreenFooterContainer } from '../layout/AuthScreen';
import { AuthScreenFooter } from '../layout/AuthScreenFooter';
import { LDLoginHeader } from '../layout/LDLoginHeader';
import { AuthForm, type AuthFormProps } from './AuthForm';
import { closeKeyboard } from './closeKeyboard';

interface AuthFormScreenProps<Values extends FormikValues> extends Omit<AuthFormProps, 'loading'> {
  title: string;
  baseTestID: string;
  initialValues: Values;
  /** Yup schema, which also removes the blanks that a keyboard leaves behind an address. */
  validationSchema: { validateSync: (values: Values) => Values };
  /** Resolves when it has led on, or with what to say under the fields. */
  onSubmit: (values: Values) => Promise<Partial<Values> | undefined>;
}

/** What the log-in and the sign-up have in common: all but their fields. */
export function AuthFormScreen<Values extends FormikValues>({
  title,
  baseTestID,
  initialValues,
  validationSchema,
  onSubmit,
  ...form
}: AuthFormScreenProps<Values>) {
  const { screen } = form;
  const { run: submit, loading } = useSingleAction(async (values: Values, form: FormikHelpers<Values>) => {
    closeKeyboard();
    const refusal = await onSubmit(validationSchema.validateSync(values));
    form.setStatus(refusal);
    if (refusal) refuseFields<Values>(form, values, refusal);
  });

  return (
    <LDScreen screenName={screen} dismissKeyboardOnTap>
      <LDLoginHeader title={title} screen={screen} baseTestID={baseTestID} />
      <AuthScreen>
        <AuthScreenContent>
          <Formik<Values>
            initialValues={initialValues}
            validationSchema={validationSchema}
            // Each change is checked, and told once its field is left. What a refusal says stays until then.
            validateOnBlur={false}
            onSubmit={submit}
          >
            <AuthForm {...form} loading={loading} />
          </Formik>
        </AuthScreenContent>
        <AuthScreenFooterContainer>
          <AuthScreenFooter />
        </AuthScreenFooterContainer>
      </AuthScreen>
    </LDScreen>
  );
}
