import { defineMessages } from 'react-intl';

export const changePasswordMessages = defineMessages({
  title: {
    id: 'account-stack.change-password.title',
    defaultMessage: 'Change password',
    description: 'Title of the screen',
  },
  current: {
    id: 'account-stack.change-password.old-password',
    defaultMessage: 'Current password',
    description: 'Label of a field',
  },
  currentInfo: {
    id: 'account-stack.change-password.old-password-info',
    defaultMessage: 'So that we know it’s you',
    description: 'Stands under the field for the current password',
  },
  forgot: {
    id: 'auth.forgot-your-password',
    defaultMessage: 'Forgot your password?',
    description: 'Link to the screen that sends a link for a new password',
  },
  wrongCurrent: {
    id: 'account-stack.change-password.incorrect-current-password-error',
    defaultMessage: 'This isn’t your current password',
    description: 'Stands under the field for the current password when the server refused it',
  },
  successTitle: {
    id: 'account-stack.change-password.success-dialog-title',
    defaultMessage: 'Password changed',
    description: 'Title of the dialog after a changed password',
  },
  successBody: {
    id: 'account-stack.change-password.success-dialog-body',
    defaultMessage: 'Use your new password the next time you log in. Other devices have been logged out.',
    description: 'Body of the dialog after a changed password',
  },
  gotIt: {
    id: 'account-stack.change-password.success',
    defaultMessage: 'Got it',
    description: 'Closes the dialog and the screen',
  },
});
