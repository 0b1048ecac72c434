import { defineMessages } from 'react-intl';

export const validationMessages = defineMessages({
  required: {
    id: 'common-errors.validation.required',
    defaultMessage: 'This field is required',
    description: 'Under a field that must not stay empty',
  },
  invalidEmail: {
    id: 'common-errors.validation.invalid-email',
    defaultMessage: 'Please enter a valid email address',
    description: 'Under an email field',
  },
  invalidZipCode: {
    id: 'common-errors.validation.invalid-zip-code',
    defaultMessage: 'Please enter a valid ZIP code',
    description: 'Under a field for a ZIP code',
  },
  invalidSocialSecurityNumber: {
    id: 'common-errors.validation.invalid-ssn',
    defaultMessage: 'Please enter a valid Social Security number',
    description: 'Under a field for a Social Security number',
  },
  invalidPhoneNumber: {
    id: 'common-errors.validation.invalid-phonenumber',
    defaultMessage: 'Please enter a valid phone number',
    description: 'Under a phone field',
  },
  invalidVanityUrl: {
    id: 'common-errors.validation.invalid-vanity-url',
    defaultMessage: 'Use at least two letters or numbers, without spaces',
    description: 'Under the field for the last part of a profile’s web address',
  },
  numbersOnly: {
    id: 'common-errors.validation.numbers-only',
    defaultMessage: 'Please enter only numbers',
    description: 'Under a field that takes digits',
  },
  tooShort: {
    id: 'common-errors.validation.too-short',
    defaultMessage: 'Must be {count, plural, one {# character} other {# characters}} or more',
    description: 'Under a field whose text is too short',
  },
  tooLong: {
    id: 'common-errors.validation.too-long',
    defaultMessage: 'Must be {count, plural, one {# character} other {# characters}} or fewer',
    description: 'Under a field whose text is too long',
  },
});
