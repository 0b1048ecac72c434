import { type IntlShape, useIntl } from 'react-intl';
import { object, string } from 'yup';
import { validationMessages } from './validation.messages';

const FIVE_DIGITS = /^\d{5}$/;
const LENGTH = 5;

/** Blank error message: marks a field as invalid without showing a text. */
const UNSAID = ' ';

export const zipCodeValidationSchema = string()
  .default('')
  .min(LENGTH, '')
  .max(LENGTH, '')
  .matches(FIVE_DIGITS, UNSAID)
  .required('');

export function getZipCodeValidationSchema(formatMessage: IntlShape['formatMessage']) {
  const message = formatMessage(validationMessages.invalidZipCode);
  return string().required(message).matches(FIVE_DIGITS, message);
}

export const useZipCodeValidation = () =>
  object({ zipCode: getZipCodeValidationSchema(useIntl().formatMessage) }).required();
