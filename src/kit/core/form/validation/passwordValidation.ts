import { useIntl } from 'react-intl';
import { object, ref, string } from 'yup';
import { passwordMessages as messages } from './validation.messages';

export const PASSWORD_MIN_LENGTH = 6;

export function useNewPasswordValidation() {
  const { formatMessage } = useIntl();
  return string()
    .required(formatMessage(messages.required))
    .min(PASSWORD_MIN_LENGTH, formatMessage(messages.length));
}

/** Compares a repeated password with the form's field "new". */
export function useConfirmPasswordValidation() {
  const { formatMessage } = useIntl();
  return string()
    .required(formatMessage(messages.required))
    .oneOf([ref('new')], formatMessage(messages.match));
}

export function useChangePasswordValidation() {
  const { formatMessage } = useIntl();
  return object({
    new: useNewPasswordValidation(),
    current: string().required(formatMessage(messages.required)),
    confirm: useConfirmPasswordValidation(),
  });
}
