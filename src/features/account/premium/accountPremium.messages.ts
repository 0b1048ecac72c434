import { defineMessages } from 'react-intl';

export const accountPremiumMessages = defineMessages({
  title: {
    id: 'promotions.premiumBanner.title',
    defaultMessage: 'Enjoy Premium benefits',
    description: 'Leads from the account to the premium membership',
  },
  titleFreeTrial: {
    id: 'promotions.premiumBanner.titleFreeTrial',
    defaultMessage: 'Enjoy Premium benefits for FREE',
    description: 'Leads from the account to the premium membership, for people who may try it',
  },
  freeTrial: {
    id: 'account.premium.freeTrial',
    defaultMessage: 'Try for FREE',
    description: 'Beside the row of the premium membership, for people who may try it',
  },
  premium: {
    id: 'account.premium',
    defaultMessage: 'Lindora Premium',
    description: 'Row of the account that leads to the premium membership',
  },
  vantaro: {
    id: 'account.vantaro',
    defaultMessage: 'Vantaro',
    description: 'Row of the account that leads to the subscription that promotes listings',
  },
});
