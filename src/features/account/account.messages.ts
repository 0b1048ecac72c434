import { defineMessages } from 'react-intl';

export const accountMessages = defineMessages({
  title: {
    id: 'account.AccountScreen.title',
    defaultMessage: 'Account',
    description: 'Heading of the account page',
  },
  logOut: {
    id: 'account.AccountScreen.logOut',
    defaultMessage: 'Log out',
    description: 'Button of the account page',
  },
});
