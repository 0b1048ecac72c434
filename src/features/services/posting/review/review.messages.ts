import { defineMessage, type MessageTag } from 'react-intl';

export const postServicePurchaseMessages = {
  backLabel: defineMessage({
    id: 'servicePosting.PostServicePurchaseScreen.backLabel',
    defaultMessage: 'Back',
    description: 'Name of the button that leads back to the form for a service',
  }),
  postTitle: defineMessage({
    id: 'servicePosting.PostServicePurchaseScreen.postTitle',
    defaultMessage: 'Review',
    description: 'Title of the last look at a new service',
  }),
  repostTitle: defineMessage({
    id: 'servicePosting.PostServicePurchaseScreen.repostTitle',
    defaultMessage: 'Repost',
    description: 'Title of the last look at a service that is posted again',
  }),
  confirmPurchase: defineMessage({
    id: 'servicePosting.PostServicePurchaseScreen.confirmPurchase',
    defaultMessage: 'Confirm purchase',
    description: 'Button that posts a service for money',
  }),
  confirmAndPost: defineMessage({
    id: 'servicePosting.PostServicePurchaseScreen.confirmAndPost',
    defaultMessage: 'Confirm and post',
    description: 'Button that posts a service for free',
  }),
  confirmAndRepost: defineMessage({
    id: 'servicePosting.PostServicePurchaseScreen.confirmAndRepost',
    defaultMessage: 'Confirm and repost',
    description: 'Button that posts a service again',
  }),
  terms: defineMessage<{ cta: string; linkTerms: MessageTag; linkPrivacy: MessageTag }>({
    id: 'servicePosting.PostServicePurchaseScreen.terms',
    defaultMessage:
      'By clicking {cta} you agree to the <linkTerms>Lindora Terms of Service</linkTerms> and acknowledge the <linkPrivacy>Lindora Privacy Policy</linkPrivacy>.',
    description: 'Stands below the button that posts a service; {cta} is its label',
  }),
  errorTitle: defineMessage({
    id: 'servicePosting.PostServicePurchaseScreen.errorTitle',
    defaultMessage: 'Purchase Error',
    description: 'Title of the dialog when a service could not be posted',
  }),
  tryAgain: defineMessage({
    id: 'servicePosting.PostServicePurchaseScreen.tryAgain',
    defaultMessage: 'Try again',
    description: 'Button that loads the terms of a post again',
  }),
  subtotal: defineMessage({
    id: 'servicePosting.PostServicePurchaseScreen.subtotal',
    defaultMessage: 'Subtotal',
    description: 'Stands left of the price of posting a service, before tax',
  }),
  salesTax: defineMessage({
    id: 'servicePosting.PostServicePurchaseScreen.salesTax',
    defaultMessage: 'Sales tax',
    description: 'Stands left of an amount',
  }),
  total: defineMessage({
    id: 'servicePosting.PostServicePurchaseScreen.total',
    defaultMessage: 'Total',
    description: 'Stands left of what posting a service costs, with tax',
  }),
  listedUntil: defineMessage<{ duration: string; date: string }>({
    id: 'servicePosting.PostServicePurchaseScreen.listedUntil',
    defaultMessage: 'Listed for {duration}, until {date}',
    description: 'Says how long customers find a service',
  }),
  avatarAlt: defineMessage({
    id: 'ServicePostReviewTile.avatarAlt',
    defaultMessage: 'Service provider profile picture',
    description: 'Describes the photo of a service',
  }),
  contactForPricing: defineMessage({
    id: 'servicePosting.getQuoteRateLabel.contactForPricing',
    defaultMessage: 'Contact for pricing',
    description: 'In place of the price of a service that names none',
  }),
  startingPrice: defineMessage<{ price: string }>({
    id: 'servicePosting.getQuoteRateLabel.startingPrice',
    defaultMessage: '{price} starting price',
    description: 'The price from which a service is offered',
  }),
  beReadyForNewCustomers: defineMessage({
    id: 'service-posting.ServicePostValueProps.beReadyForNewCustomers',
    defaultMessage: 'Be ready for new customers:',
    description: 'Heading over what posting a service is good for',
  }),
  pendingStatus: defineMessage({
    id: 'servicePosting.PostServicePurchaseValidationBadges.pendingStatus',
    defaultMessage: 'Verification in progress...',
    description: 'Says that somebody’s identity is being checked',
  }),
  verifiedStatus: defineMessage({
    id: 'servicePosting.PostServicePurchaseValidationBadges.verifiedStatus',
    defaultMessage: 'Verification completed!',
    description: 'Says that somebody’s identity has been checked',
  }),
};
