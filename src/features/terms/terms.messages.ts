import { defineMessages } from 'react-intl';

export const termsMessages = defineMessages({
  title: {
    id: 'account.terms-and-policies.title',
    defaultMessage: 'Terms & Policies',
    description: 'Title of the screen that lists the rules of the marketplace',
  },
  termsOfService: {
    id: 'account.terms-and-policies.terms-of-service',
    defaultMessage: 'Terms of Service',
    description: 'Row that opens the terms',
  },
  privacyPolicy: {
    id: 'account.terms-and-policies.privacy-policy',
    defaultMessage: 'Privacy Policy',
    description: 'Row that opens the privacy policy',
  },
});
