import { defineMessage, defineMessages } from 'react-intl';

export const authButtonMessages = defineMessages({
  Google: {
    id: 'core.GoogleButton.title',
    defaultMessage: 'Continue with Google',
    description: 'Google button text',
  },
  Facebook: {
    id: 'core.FacebookButton.title',
    defaultMessage: 'Continue with Facebook',
    description: 'Facebook button text',
  },
  Apple: {
    id: 'core.AppleButton.title',
    defaultMessage: 'Continue with Apple',
    description: 'Apple button text',
  },
  Email: {
    id: 'auth.AuthDialogProviderSelection.emailButton',
    defaultMessage: 'Continue with email',
    description: 'Email button text',
  },
});

export const opensWindowMessage = defineMessage<{ title: string }>({
  id: 'core.AuthButton.ariaLabel',
  defaultMessage: '{title} (opens in a new window)',
  description: 'What a screen reader says of a button that leads to another service',
});
