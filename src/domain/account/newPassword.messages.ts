import { defineMessages } from 'react-intl';

export const newPasswordMessages = defineMessages({
  next: {
    id: 'account-stack.change-password.new-password',
    defaultMessage: 'New password',
    description: 'Label of a field',
  },
  confirmation: {
    id: 'account-stack.change-password.new-password-confirm',
    defaultMessage: 'Confirm new password',
    description: 'Label of the field that takes the new password a second time',
  },
  submit: {
    id: 'account-stack.change-password.submit',
    defaultMessage: 'Change password',
    description: 'Button that sends the new password',
  },
  mismatch: {
    id: 'account-stack.change-password.not-match-error',
    defaultMessage: 'The passwords don’t match',
    description: 'Stands under the confirmation when it differs from the new password',
  },
});
