import { useIntl } from 'react-intl';
import { object, string } from 'yup';
import { isContactAddress } from './isContactAddress';
import { longestNameMessage, validationMessages as messages } from './validation.messages';

const MAX_LENGTH = 30;

/** The name that others see. It mustn't lead them away from the marketplace. */
export function useNameValidation() {
  const { formatMessage } = useIntl();
  return object({
    name: string()
      .max(MAX_LENGTH, formatMessage(longestNameMessage, { maxLength: MAX_LENGTH }))
      .required(formatMessage(messages.nameRequired))
      .test('name', formatMessage(messages.nameMatch), (name) => !name || !isContactAddress(name)),
  });
}
