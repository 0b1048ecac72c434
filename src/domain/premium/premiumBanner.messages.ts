import { defineMessages } from 'react-intl';

export const premiumBannerMessages = defineMessages({
  getEarlyAccess: {
    id: 'promotions.premiumBanner.getEarlyAccessLabel',
    defaultMessage: 'Get early access to items',
    description: 'Banner that leads to the premium membership',
  },
  earlyAccess: {
    id: 'promotions.premiumBanner.earlyAccessLabel',
    defaultMessage: 'You have early access to these items',
    description: 'Above items that only premium members see yet',
  },
  tryForFree: {
    id: 'promotions.premiumBanner.buttonAvailable',
    defaultMessage: 'Try for FREE',
    description: 'Button of the premium banner, for people who may try the membership',
  },
  goPremium: {
    id: 'promotions.premiumBanner.buttonGo',
    defaultMessage: 'Go Premium',
    description: 'Button of the premium banner',
  },
});
