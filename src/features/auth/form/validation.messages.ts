import { defineMessages } from 'react-intl';

export const loginValidationMessages = defineMessages({
  validEmail: {
    id: 'validation.useLoginValidation.validEmail',
    defaultMessage: 'Please enter valid email.',
    description: 'Under the e-mail field of the log-in',
  },
  emailRequired: {
    id: 'validation.useLoginValidation.emailRequired',
    defaultMessage: 'This field is required.',
    description: 'Under the empty e-mail field of the log-in',
  },
  passwordRequired: {
    id: 'validation.useLoginValidation.passwordRequired',
    defaultMessage: 'This field is required.',
    description: 'Under the empty password field of the log-in',
  },
});

export const signUpValidationMessages = defineMessages({
  nameRequired: {
    id: 'validation.useSignUpValidation.nameRequired',
    defaultMessage: 'This field is required',
    description: 'Under the empty name field of the sign-up',
  },
  validEmail: {
    id: 'validation.useSignUpValidation.validEmail',
    defaultMessage: 'Please enter valid email',
    description: 'Under the e-mail field of the sign-up',
  },
  emailRequired: {
    id: 'validation.useSignUpValidation.emailRequired',
    defaultMessage: 'This field is required',
    description: 'Under the empty e-mail field of the sign-up',
  },
  minPasswordLength: {
    id: 'validation.useSignUpValidation.minPasswordLength',
    defaultMessage: 'Please enter 6 or more characters.',
    description: 'Under a password that is too short for a new account',
  },
  passwordRequired: {
    id: 'validation.useSignUpValidation.passwordRequired',
    defaultMessage: 'This field is required',
    description: 'Under the empty password field of the sign-up',
  },
});
