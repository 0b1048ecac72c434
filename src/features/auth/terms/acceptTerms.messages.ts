import { defineMessages } from 'react-intl';

export const acceptTermsMessages = defineMessages({
  title: {
    id: 'accept-terms.title',
    defaultMessage: 'We’ve updated our terms',
    description: 'Title of the screen that people see when the terms have changed; the date follows',
  },
  subtitle: {
    id: 'accept-terms.subtitle',
    defaultMessage: 'Please read and accept them to go on using Lindora.',
    description: 'Stands below the title',
  },
  terms: {
    id: 'accept-terms.terms-of-service',
    defaultMessage: 'Terms of Service',
    description: 'Row that shows and hides the whole text',
  },
  attribution: {
    id: 'auth.terms-attribution-text',
    defaultMessage: 'By accepting, you agree to the Terms of Service and Privacy Policy.',
    description: 'Stands under the button that accepts the terms',
  },
  mustAcceptTitle: {
    id: 'screen.acceptTerms.mustAcceptTitle',
    defaultMessage: 'Accept Terms and Policy',
    description: 'Title of the dialog for people who want to leave the terms without accepting them',
  },
  mustAcceptBody: {
    id: 'screen.acceptTerms.mustAcceptBody',
    defaultMessage:
      'You must accept the Terms of Service and Privacy Policy before continuing to use the Lindora app.',
    description: 'Body of that dialog',
  },
  exitApp: {
    id: 'screen.acceptTerms.exitApp',
    defaultMessage: 'Exit app',
    description: 'Button of that dialog, beside "OK"',
  },
});
