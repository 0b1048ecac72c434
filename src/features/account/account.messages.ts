import { defineMessages } from 'react-intl';

export const accountMessages = defineMessages({
  title: {
    id: 'account.account',
    defaultMessage: 'Account',
    description: 'Heading of the account page',
  },
  transactions: {
    id: 'account.sectionLabel.transactions',
    defaultMessage: 'Transactions',
    description: 'Heading above what the user has bought, sold and paid with',
  },
  purchases: {
    id: 'account.purchasesAndSales',
    defaultMessage: 'Purchases & Sales',
    description: 'Leads to the list of what the user has bought and sold',
  },
  payment: {
    id: 'account.paymentAndDepositMethods',
    defaultMessage: 'Payment & Deposit methods',
    description: 'Leads to the cards and accounts that the user pays with and is paid to',
  },
  saves: {
    id: 'account.sectionLabel.saves',
    defaultMessage: 'Saves',
    description: 'Heading above what the user has kept',
  },
  savedItems: {
    id: 'account.savedItems',
    defaultMessage: 'Saved items',
    description: 'Leads from the account to the lists of saved items',
  },
  savedRentals: {
    id: 'account.savedRentals',
    defaultMessage: 'Saved rentals',
    description: 'Leads from the account to the homes for rent that the user has kept',
  },
  searchAlerts: {
    id: 'account.searchAlerts',
    defaultMessage: 'Search alerts',
    description: 'Leads from the account to the searches that notifications tell of',
  },
  account: {
    id: 'account.sectionLabel.account',
    defaultMessage: 'Account',
    description: 'Heading above the rows about the account itself',
  },
  accountSettings: {
    id: 'account.accountSettings',
    defaultMessage: 'Account settings',
    description: 'Leads to what the user can change about the account',
  },
  profile: {
    id: 'account.profile',
    defaultMessage: 'Public profile',
    description: 'Leads to the profile as others see it',
  },
  profileLink: {
    id: 'account.profileLink',
    defaultMessage: 'Custom profile link',
    description: 'Leads to the address that people can choose for their profile',
  },
  myServices: {
    id: 'account.myServices',
    defaultMessage: 'My Services',
    description: 'Leads to the services that somebody offers',
  },
  businessTools: {
    id: 'account.businessTools',
    defaultMessage: 'Business tools',
    description: 'Leads to what businesses sell with',
  },
  help: {
    id: 'account.sectionLabel.help',
    defaultMessage: 'Help',
    description: 'Heading above help and rules',
  },
  helpCenter: {
    id: 'account.helpCenter',
    defaultMessage: 'Help center',
    description: 'Leads to the articles of the help center',
  },
  termsAndPolicies: {
    id: 'account.termsAndPolicies',
    defaultMessage: 'Terms & Policies',
    description: 'Leads to the rules of the marketplace',
  },
  logOut: {
    id: 'screen.account.logOut',
    defaultMessage: 'Log out',
    description: 'Ends the session',
  },
});
