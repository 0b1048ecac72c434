import { defineMessages } from 'react-intl';

export const logOutMessages = defineMessages({
  title: {
    id: 'screen.account.logOutDialogTitle',
    defaultMessage: 'Log out?',
    description: 'Title of the question whether to log out',
  },
  body: {
    id: 'screen.account.logOutDialogBody',
    defaultMessage: 'Are you sure you want to log out?',
    description: 'The question whether to log out',
  },
  logOut: { id: 'screen.account.logOut', defaultMessage: 'Log out', description: 'Logs out' },
  cancel: { id: 'screen.account.cancel', defaultMessage: 'Cancel', description: 'Stays signed in' },
  loggingOut: {
    id: 'screen.account.loggingOut',
    defaultMessage: 'Logging out...',
    description: 'Shown while the session ends',
  },
});
