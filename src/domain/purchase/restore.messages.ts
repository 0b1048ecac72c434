import { defineMessage, defineMessages } from 'react-intl';

export const restoreMessages = {
  ...defineMessages({
    purchases: {
      id: 'purchase.restore.purchases',
      defaultMessage: 'Restore purchases',
      description: 'Looks for what was bought on another phone or before a new installation',
    },
    subscription: {
      id: 'purchase.restore.subscription',
      defaultMessage: 'Restore subscription',
      description: 'Looks for a subscription that was bought on another phone or before a new installation',
    },
    nothing: {
      id: 'purchase.restore.nothing',
      defaultMessage: 'Nothing to restore',
      description: 'Title when somebody looks for earlier purchases and there are none',
    },
    nothingFound: {
      id: 'purchase.restore.nothingFound',
      defaultMessage: 'Neither your Lindora account nor the store on this phone has a subscription.',
      description: 'When somebody looks for earlier purchases and there are none',
    },
    unreachable: {
      id: 'purchase.restore.unreachable',
      defaultMessage: 'We couldn’t ask the store',
      description: 'Title when the store of the phone doesn’t tell what somebody has bought',
    },
    tryAgain: {
      id: 'purchase.restore.tryAgain',
      defaultMessage: 'What you have bought isn’t lost. Please try again.',
      description: 'When the store of the phone doesn’t tell what somebody has bought',
    },
  }),
  restored: defineMessage<{ titles: string }>({
    id: 'purchase.restore.restored',
    defaultMessage: 'You have: {titles}',
    description: 'Names the subscriptions that were found, as in "You have: Vantaro, yearly"',
  }),
};
