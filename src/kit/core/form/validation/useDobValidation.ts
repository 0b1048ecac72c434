import { useIntl } from 'react-intl';
import { string } from 'yup';
import { validationMessages } from './validation.messages';

/** Month, day and year without separators. */
export const DOB_REGEX = /^(0\d|1[0-2])([0-2]\d|3[01])\d{4}$/;

export const useDobValidation = () =>
  string().default('').matches(DOB_REGEX, useIntl().formatMessage(validationMessages.validDob)).required('');
