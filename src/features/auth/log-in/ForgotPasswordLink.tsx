import { useFormikContext } from 'formik';
import { useIntl } from 'react-intl';
import { AuthScreen } from '@/analytics/auth/authNames';
import { openForgotPassword } from '@/domain/session/openForgotPassword';
import { Link } from '@/kit/core/Link';
import { LDNavigableRoute } from '@/navigation/routes/LDNavigableRoute';
import { useHasScreen } from '@/navigation/useHasScreen';
import { formMessages as messages } from '../auth.messages';
import type { Credentials } from './useLogin';

/** Leads to the screen that sends a new password, and takes the typed address along. */
export function ForgotPasswordLink({ testId }: { testId: string }) {
  const { formatMessage } = useIntl();
  const { values } = useFormikContext<Credentials>();
  if (!useHasScreen(LDNavigableRoute.PasswordReset)) return null;
  return (
    <Link testId={testId} onClick={() => openForgotPassword(AuthScreen.EmailLogin, true, values.email)}>
      {formatMessage(messages.forgotPassword)}
    </Link>
  );
}
