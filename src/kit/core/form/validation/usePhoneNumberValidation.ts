import { useIntl } from 'react-intl';
import { string } from 'yup';
import { validationMessages } from './validation.messages';

export const TEN_DIGITS = /^\d{10}$/;

/** An empty field passes; whoever needs a number adds that rule. */
export const usePhoneNumberValidation = () =>
  string().matches(TEN_DIGITS, useIntl().formatMessage(validationMessages.validPhoneNumber));
