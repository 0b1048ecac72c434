import { useIntl } from 'react-intl';
import { object, string } from 'yup';
import { PASSWORD_MIN_LENGTH } from '@/kit/core/form/validation/passwordValidation';
import { signUpValidationMessages as messages } from './validation.messages';

/** The fields "name", "email" and "password" of a new account. */
export function useSignUpValidation() {
  const { formatMessage } = useIntl();
  return object({
    name: string().trim().required(formatMessage(messages.nameRequired)),
    email: string()
      .trim()
      .email(formatMessage(messages.validEmail))
      .required(formatMessage(messages.emailRequired)),
    password: string()
      .min(PASSWORD_MIN_LENGTH, formatMessage(messages.minPasswordLength))
      .required(formatMessage(messages.passwordRequired)),
  });
}
