import { defineMessages } from 'react-intl';

const description = 'One of the reasons for closing an account';

/** Reasons for closing an account, in the order shown. */
export const reasons = Object.values(
  defineMessages({
    firstReason: {
      id: 'account-settings.AccountDeactivationDeletionScreen.firstReason',
      defaultMessage: "I'm deactivating my account temporarily",
      description,
    },
    secondReason: {
      id: 'account-settings.AccountDeactivationDeletionScreen.secondReason',
      defaultMessage: 'I accidentally made another account',
      description,
    },
    thirdReason: {
      id: 'account-settings.AccountDeactivationDeletionScreen.thirdReason',
      defaultMessage: "I'm concerned about privacy",
      description,
    },
    fourthReason: {
      id: 'account-settings.AccountDeactivationDeletionScreen.fourthReason',
      defaultMessage: 'I do not feel safe on Lindora',
      description,
    },
    fifthReason: {
      id: 'account-settings.AccountDeactivationDeletionScreen.fifthReason',
      defaultMessage: 'I get too many emails and notifications from Lindora',
      description,
    },
    sixthReason: {
      id: 'account-settings.AccountDeactivationDeletionScreen.sixthReason',
      defaultMessage: 'I prefer other marketplace apps',
      description,
    },
    seventhReason: {
      id: 'account-settings.AccountDeactivationDeletionScreen.eighthReason',
      defaultMessage: 'I do not have a smartphone',
      description,
    },
    eightReason: {
      id: 'account-settings.AccountDeactivationDeletionScreen.eightReason',
      defaultMessage: 'I no longer use Lindora',
      description,
    },
    otherReason: {
      id: 'account-settings.AccountDeactivationDeletionScreen.otherReason',
      defaultMessage: 'Other',
      description,
    },
  }),
);
