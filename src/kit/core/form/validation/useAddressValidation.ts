import { useIntl } from 'react-intl';
import { object, string } from 'yup';
import { getZipCodeValidationSchema } from './zipCodeValidation';

const STATE = /^[a-z]|[A-Z]{2}$/;

export const useAddressValidation = () =>
  object({
    name: string().required(),
    street1: string().required(),
    city: string().required(),
    // Blank error message: marks the field as invalid without showing a text.
    state: string().length(2, '').matches(STATE, ' ').required(''),
    zipCode: getZipCodeValidationSchema(useIntl().formatMessage),
  });
