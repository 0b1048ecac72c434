import { defineMessages } from 'react-intl';

export const getUserEmailMessages = defineMessages({
  welcome: {
    id: 'get-user-email-screen.welcome-to-lindora',
    defaultMessage: 'Welcome to Lindora',
    description: 'Title of the screen for people whose sign-in gave no e-mail address',
  },
  emailPrompt: {
    id: 'get-user-email-screen.email-prompt',
    defaultMessage: 'What is your email address?',
    description: 'Label of the e-mail field',
  },
  emailHint: {
    id: 'auth.email-address-hint',
    defaultMessage: 'Email address',
    description: 'Stands in an empty e-mail field',
  },
  namePrompt: {
    id: 'get-user-email-screen.username-prompt',
    defaultMessage: 'What is your name?',
    description: 'Label of the field for the name that others will see',
  },
  save: {
    id: 'get-user-email-screen.save-button',
    defaultMessage: 'Create account',
    description: 'Button that goes on with the sign-in',
  },
  invalidEmail: {
    id: 'get-user-email-screen.invalid-email-error',
    defaultMessage: 'Please enter your email address.',
    description: 'Under an empty e-mail field',
  },
  invalidName: {
    id: 'get-user-email-screen.invalid-name-error',
    defaultMessage: 'Please enter a name of 3 or more characters.',
    description: 'Under a name that is too short',
  },
});
