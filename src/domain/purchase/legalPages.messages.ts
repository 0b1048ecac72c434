import { defineMessages } from 'react-intl';

export const legalPageMessages = defineMessages({
  terms: {
    id: 'promotedProducts.subscription.termsOfService',
    defaultMessage: 'Terms of Service',
    description: 'Title of the page with the terms of what is bought',
  },
  privacy: {
    id: 'promotedProducts.subscription.privacyPolicy',
    defaultMessage: 'Privacy Policy',
    description: 'Title of the page with the privacy policy',
  },
});
