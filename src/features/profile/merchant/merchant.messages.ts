import { defineMessages } from 'react-intl';

export const merchantMessages = defineMessages({
  contactBusiness: {
    id: 'merchant-profile.contact-business',
    defaultMessage: 'Contact business',
    description: 'Button that writes a mail to a store',
  },
  advertiser: {
    id: 'merchant-profile.lindora-advertiser',
    defaultMessage: 'Lindora advertiser',
    description: 'Below the name of a store that pays for ads; leads to a page about them',
  },
  proSeller: {
    id: 'merchant-profile.verified-pro-seller',
    defaultMessage: 'Verified Pro Seller',
    description: 'Below the name of a store',
  },
});
