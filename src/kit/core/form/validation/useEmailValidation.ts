import { useIntl } from 'react-intl';
import { object, string } from 'yup';
import { validationMessages as messages } from './validation.messages';

export function useEmailValidation() {
  const { formatMessage } = useIntl();
  return object({
    email: string().email(formatMessage(messages.validEmail)).required(formatMessage(messages.emailRequired)),
  });
}
