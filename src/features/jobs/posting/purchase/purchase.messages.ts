import { defineMessage, defineMessages, type MessageTag } from 'react-intl';

export const postJobPurchaseMessages = defineMessages({
  formTitle: {
    id: 'jobs.PostJobPurchase.formTitle',
    defaultMessage: 'Confirm purchase',
    description: 'Title of the page on which a job post is bought',
  },
  jobListingPriceLabel: {
    id: 'jobs.PostJobPurchase.jobListingPriceLabel',
    defaultMessage: 'Job listing price:',
    description: 'Before the price of a job post',
  },
  purchaseButtonTitle: {
    id: 'jobs.PostJobPurchase.purchase',
    defaultMessage: 'Confirm purchase',
    description: 'Buys a job post',
  },
  termsOfService: {
    id: 'jobs.PostJobPurchase.terms-of-service',
    defaultMessage: 'Terms of Service',
    description: 'Title of that page',
  },
  agreementError: {
    id: 'jobs.PostJobPurchase.agreementError',
    defaultMessage: 'Please agree to the Terms of Service to continue',
    description: 'When somebody buys without having ticked the box',
  },
  tryAgain: {
    id: 'jobs.PostJobPurchase.tryAgain',
    defaultMessage: 'Try again',
    description: 'Asks for the price of a job post again',
  },
});

export const expiresMessage = defineMessage<{ expirationDate: string }>({
  id: 'jobs.PostJobPurchase.expiresLabel',
  defaultMessage: 'Expires {expirationDate}',
  description: 'How long a job post lasts',
});

export const termsMessage = defineMessage<{ linkTerms: MessageTag; linkPrivacy: MessageTag }>({
  id: 'jobs.PostJobPurchase.terms',
  defaultMessage:
    'By clicking Confirm Purchase you agree to the <linkTerms>Lindora Terms of Service</linkTerms> and acknowledge the <linkPrivacy>Lindora Privacy Policy</linkPrivacy>.',
  description: 'Beside the box to be ticked before a job post is bought',
});
