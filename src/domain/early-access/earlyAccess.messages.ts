import { defineMessages } from 'react-intl';

export const earlyAccessMessages = defineMessages({
  minutesRemaining: {
    id: 'premium.earlyaccess.minutesRemaining',
    defaultMessage: ' min. remaining',
    description: 'Follows the minutes for which a listing is still kept for premium members',
  },
  title: {
    id: 'premium.earlyaccess.title',
    defaultMessage: 'Premium early access',
    description: 'Says that only premium members can buy an item yet; the time left follows',
  },
  description: {
    id: 'premium.earlyaccess.description',
    defaultMessage:
      'As a Premium member you get early access to new items for 30 minutes and your messages will always be at the top of the inbox.',
    description: 'Explains early access',
  },
  info: {
    id: 'premium.earlyaccess.info',
    defaultMessage: 'About early access',
    description: 'Name of the button that explains early access',
  },
});
