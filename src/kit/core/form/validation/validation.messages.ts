import { defineMessage, defineMessages } from 'react-intl';

export const validationMessages = defineMessages({
  validDob: {
    id: 'validation.DobValidation.validDob',
    defaultMessage: 'Please enter a valid date of birth',
    description: 'Under a field for a date of birth',
  },
  validEmail: {
    id: 'validation.useEmailValidation.validEmail',
    defaultMessage: 'Please enter valid email',
    description: 'Under a field for an e-mail address',
  },
  emailRequired: {
    id: 'validation.useEmailValidation.emailRequired',
    defaultMessage: 'This field is required',
    description: 'Under an empty field for an e-mail address',
  },
  validPhoneNumber: {
    id: 'validation.PhoneNumberValidation.validPhoneNumber',
    defaultMessage: 'Please enter valid phone number',
    description: 'Under a field for a phone number',
  },
  invalidZipCode: {
    id: 'validation.invalidZipCode',
    defaultMessage: 'Please enter a valid ZIP Code',
    description: 'Under a field for a ZIP code',
  },
  nameRequired: {
    id: 'validation.useNameValidation.nameRequired',
    defaultMessage: 'This field is required.',
    description: 'Under an empty field for the name that others see',
  },
  nameMatch: {
    id: 'validation.useNameValidation.nameMatch',
    defaultMessage: "That doesn't seem to be a valid name. Please try again",
    description: 'Under a name that is an e-mail address, a web address or a phone number',
  },
});

export const longestNameMessage = defineMessage<{ maxLength: number }>({
  id: 'validation.useNameValidation.nameMax',
  defaultMessage: 'Please enter {maxLength} or fewer characters.',
  description: 'Under a name that is too long',
});

export const passwordMessages = defineMessages({
  required: {
    id: 'validation.useChangePasswordValidation.passwordRequired',
    defaultMessage: 'This field is required',
    description: 'Under an empty field of the password change',
  },
  length: {
    id: 'validation.useChangePasswordValidation.passwordLength',
    defaultMessage: 'Please enter 6 or more characters.',
    description: 'Under a new password that is too short',
  },
  match: {
    id: 'validation.useChangePasswordValidation.matchConfirmPassword',
    defaultMessage: 'You must type the same password each time.',
    description: 'Under the repetition of a new password',
  },
});

export const rangeMessages = {
  number: defineMessage({
    id: 'validation.useNumericRangeValidation.number',
    defaultMessage: 'Please enter a number',
    description: 'Under a range of which one end is no number',
  }),
  order: defineMessage({
    id: 'validation.useNumericRangeValidation.order',
    defaultMessage: 'The maximum is less than the minimum',
    description: 'Under a range that holds nothing',
  }),
  lowerBound: defineMessage<{ bound: number }>({
    id: 'validation.useNumericRangeValidation.lowerBound',
    defaultMessage: 'Please enter {bound, number} or more',
    description: 'Under a range that begins below what can be chosen',
  }),
  upperBound: defineMessage<{ bound: number }>({
    id: 'validation.useNumericRangeValidation.upperBound',
    defaultMessage: 'Please enter {bound, number} or less',
    description: 'Under a range that ends above what can be chosen',
  }),
};
