import { useFormikContext } from 'formik';
import { type ReactNode, type RefObject, useEffect, useEffectEvent } from 'react';
import type { TextInputInstance } from 'react-native';
import type { AuthScreen } from '@/analytics/auth/authNames';
import { Button } from '@/kit/core/Button';
import { Form } from '@/kit/core/form/Form';
import { SubmitButton } from '@/kit/core/form/SubmitButton';
import { AuthDisclaimer, type AuthDisclaimerProps } from '../layout/AuthDisclaimer';
import { useAuthFlow } from '../useAuthFlow';
import { useLegacyAuthNavigation } from '../useLegacyAuthNavigation';
import { SlowNotice } from './SlowNotice';
import { useCommonStyles } from './useCommonStyles';

interface FormButton {
  label: string;
  testId: string;
}

export interface AuthFormProps extends Pick<AuthDisclaimerProps, 'disclaimerVariant'> {
  screen: AuthScreen;
  submitButton: FormButton;
  /** Button that leads to the other form, which takes the typed address over. */
  switchButton: FormButton & { onClick: (email: string) => void };
  loading: boolean;
  /** Field that takes the cursor after a refusal, in place of the first one with an error. */
  refusedInput?: RefObject<TextInputInstance | null>;
  /** The fields. */
  children: ReactNode;
}

export function AuthForm({
  screen,
  disclaimerVariant,
  submitButton,
  switchButton,
  loading,
  refusedInput,
  children,
}: AuthFormProps) {
  const styles = useCommonStyles();
  const { originScreenRoute } = useAuthFlow();
  const { onPressTos, onPressPolicy } = useLegacyAuthNavigation({ screen, originScreenRoute });
  const { errors, isSubmitting, status: refusal, values } = useFormikContext<{ email: string }>();

  const correct = useEffectEvent(() => {
    if (refusal?.email && refusal.email === errors.email) refusedInput?.current?.focus();
  });
  useEffect(() => {
    if (!isSubmitting) correct();
  }, [isSubmitting]);

  return (
    <Form cx={styles.form}>
      {children}
      <AuthDisclaimer
        disclaimerVariant={disclaimerVariant}
        onTermsClick={onPressTos}
        onPrivacyClick={onPressPolicy}
        cx={styles.authDisclaimer}
      />
      <SubmitButton loading={loading} fullWidth testId={submitButton.testId}>
        {submitButton.label}
      </SubmitButton>
      <SlowNotice isWaiting={loading} />
      <Button
        variant="flat"
        testId={switchButton.testId}
        cx={styles.secondaryButton}
        onClick={() => switchButton.onClick(values.email)}
      >
        {switchButton.label}
      </Button>
    </Form>
  );
}
