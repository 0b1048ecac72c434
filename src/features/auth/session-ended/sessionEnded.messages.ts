import { defineMessages } from 'react-intl';

export const sessionEndedMessages = defineMessages({
  header: {
    id: 'auth.jwt-token-refresh-failed.header',
    defaultMessage: 'Session ended',
    description: 'Header of the screen that appears when the server no longer accepts the session',
  },
  title: {
    id: 'auth.jwt-token-refresh-failed.title',
    defaultMessage: 'Please log in again',
    description: 'Title of the screen that appears when the server no longer accepts the session',
  },
  subtitle: {
    id: 'auth.jwt-token-refresh-failed.subtitle',
    defaultMessage: 'To keep your account safe, this session has ended. Log out, then log in to carry on.',
    description: 'Explanation on the screen that appears when the server no longer accepts the session',
  },
  logOut: {
    id: 'account-stack.settings-screen.log-out',
    defaultMessage: 'Log out',
    description: 'Button that ends the session',
  },
});
