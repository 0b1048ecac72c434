import { useIntl } from 'react-intl';
import { object, string } from 'yup';
import { loginValidationMessages as messages } from './validation.messages';

/** The fields "email" and "password" of a log-in. Old passwords may be shorter than new ones have to be. */
export function useLoginValidation() {
  const { formatMessage } = useIntl();
  return object({
    email: string()
      .trim()
      .email(formatMessage(messages.validEmail))
      .required(formatMessage(messages.emailRequired)),
    password: string().required(formatMessage(messages.passwordRequired)),
  });
}
