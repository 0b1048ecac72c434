import { useIntl } from 'react-intl';
import { object, string } from 'yup';
import { getZipCodeValidationSchema } from './zipCodeValidation';

const STATE = /^[a-z]|[A-Z]{2}$/;

export const useAddressValidation = () =>
  object({
    name: string().required(),
    street1: string().required(),
    city: string().required(),
    // A blank marks the field as invalid without a word.
    state: string().length(2, '').matches(STATE, ' ').required(''),
    zipCode: getZipCodeValidationSchema(useIntl().formatMessage),
  });
