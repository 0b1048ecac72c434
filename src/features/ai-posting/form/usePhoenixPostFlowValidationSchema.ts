import { useIntl } from 'react-intl';
import { object, string } from 'yup';
import { phoenixPostFlowMessages as messages } from '../phoenixPostFlow.messages';

export const MAX_DESCRIPTION_LENGTH = 5000;

export function usePhoenixPostFlowValidationSchema() {
  const { formatMessage } = useIntl();
  const required = string().trim().required(formatMessage(messages.fieldRequired));
  const length = { descriptionMaxLength: MAX_DESCRIPTION_LENGTH };
  const postSchema = object({
    price: required,
    title: required,
    condition: required,
    categoryId: required,
    description: string().max(MAX_DESCRIPTION_LENGTH, formatMessage(messages.descriptionMaxLength, length)),
  });
  return { postSchema };
}
