import { defineMessages } from 'react-intl';

export const inboxItemMessages = defineMessages({
  readyToBuyText: {
    id: 'inbox.InboxItem.readyToBuyText',
    defaultMessage: 'Ready to Buy',
    description: 'Marks a conversation with someone who will probably buy',
  },
  helpInfo: {
    id: 'inbox.InboxItem.helpInfo',
    defaultMessage: 'Find out more about Ready to Buy',
    description: 'Name of the button that explains that mark',
  },
  readyToBuyHelpText: {
    id: 'inbox.InboxItem.readyToBuyHelpText',
    defaultMessage:
      "The Lindora platform AI collects and analyzes up to 40 different data points on every shopper on the platform. This data doesn't just identify a shopper that is ready to buy a vehicle but a shopper that is ready to buy one of your vehicles.",
    description: 'Explains that mark',
  },
  toggletipHelp: {
    id: 'inbox.InboxItem.toggletipHelp',
    defaultMessage: 'Activating the button will toggle the tooltip open and shut',
    description: 'Says to screen readers what that button does',
  },
  leadInfoText: {
    id: 'inbox.InboxItem.leadInfoText',
    defaultMessage: 'Lead info',
    description: 'Marks a conversation with someone who has left their contact details',
  },
  titleFromDeactivatedUser: {
    id: 'inbox.InboxItem.titleFromDeactivatedUser',
    defaultMessage: 'User account deactivated',
    description: 'In place of the name',
  },
  messageTitleFromDeactivatedUser: {
    id: 'inbox.InboxItem.messageTitleFromDeactivatedUser',
    defaultMessage: "This user's account is deactivated on our marketplace.",
    description: 'In place of the last message',
  },
});
