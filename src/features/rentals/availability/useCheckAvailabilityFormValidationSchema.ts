import { useIntl } from 'react-intl';
import { object, string } from 'yup';
import { validationMessages as messages } from '@/kit/core/form/validation/validation.messages';

/** Agents need a name and an address to answer to. */
export function useCheckAvailabilityFormValidationSchema() {
  const { formatMessage } = useIntl();
  const name = string().trim().required(formatMessage(messages.nameRequired));
  return object({
    firstName: name,
    lastName: name,
    email: string()
      .trim()
      .email(formatMessage(messages.validEmail))
      .required(formatMessage(messages.emailRequired)),
    message: string(),
  });
}
