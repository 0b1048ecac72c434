import { defineMessages } from 'react-intl';

export const leadBannerMessages = defineMessages({
  leadInfo: {
    id: 'chat.LeadBanner.leadInfo',
    defaultMessage: 'Lead info',
    description: 'Tells a car dealer that the buyer has left their contact details',
  },
  readyToBuy: {
    id: 'chat.LeadBanner.readyToBuy',
    defaultMessage: 'Ready to Buy',
    description: 'Tells a car dealer that the buyer will probably buy',
  },
  helpInfo: {
    id: 'chat.LeadBanner.helpInfo',
    defaultMessage: 'Find out more about Ready to buy.',
    description: 'Name of the button that explains it',
  },
  toggletipHelp: {
    id: 'chat.LeadBanner.toggletipHelp',
    defaultMessage: 'Activating the button will toggle the tooltip open and shut',
    description: 'Says to screen readers what that button does',
  },
  toolTip: {
    id: 'chat.LeadBanner.toolTip',
    defaultMessage:
      "The Lindora platform AI collects and analyzes up to 40 different data points on every shopper on the platform. This data doesn't just identify a shopper that is ready to buy a vehicle but a shopper that is ready to buy one of your vehicles.",
    description: 'Explains it',
  },
});
