import { defineMessage } from 'react-intl';

export const detailMessages = {
  back: defineMessage({
    id: 'services.ServiceDetailScreenHeader.backLabel',
    defaultMessage: 'Back',
    description: 'Name of the button that leaves the page of a service',
  }),
  viewPhoto: defineMessage({
    id: 'ServiceDetailImage.accessibilityLabel',
    defaultMessage: 'View photo',
    description: 'Name of a provider’s picture, which opens it large',
  }),
  licenseVerified: defineMessage({
    id: 'ServiceDetailInfo.licenseVerified',
    defaultMessage: 'License verified',
    description: 'Says that somebody has checked a provider’s license',
  }),
  introduction: defineMessage({
    id: 'ServiceDetailDescription.title',
    defaultMessage: 'Introduction',
    description: 'Heading over what a provider says about themselves',
  }),
  additionalDetails: defineMessage({
    id: 'ServiceDetailAdditionalDetails.additionalDetails',
    defaultMessage: 'Additional details',
    description: 'Heading over facts about a provider',
  }),
  topReview: defineMessage({
    id: 'services.ServiceDetailReview.topReview',
    defaultMessage: 'Top review',
    description: 'Heading over the best review of a provider',
  }),
  googleReviews: defineMessage({
    id: 'services.ServiceDetailReview.googleReviews',
    defaultMessage: 'Google reviews',
    description: 'Heading over reviews that a provider has brought over from Google',
  }),
  additionalReviews: defineMessage({
    id: 'services.ServiceDetailReview.additionalReviews',
    defaultMessage: 'Additional reviews',
    description: 'Heading over further reviews of a provider',
  }),
  seeMore: defineMessage({
    id: 'services.ServiceDetailReview.seeMore',
    defaultMessage: 'See more',
    description: 'Link to all reviews of a provider',
  }),
  disclaimer: defineMessage<{ ctaLabel: string }>({
    id: 'ServiceDetailScreenFooter.disclaimer',
    defaultMessage: 'Tapping “{ctaLabel}” will take you to a third-party portal.',
    description: 'Stands below the button that opens the page of a partner',
  }),
  chatPlaceholder: defineMessage({
    id: 'services.ServiceDetailScreen.chatPlaceholder',
    defaultMessage: "Hi, I'd like to hire you. Can I get a quote?",
    description: 'Suggested first message to a provider',
  }),
  poweredByThumbtack: defineMessage({
    id: 'ServiceDetailWebView.poweredByThumbtack',
    defaultMessage: 'Powered by Thumbtack',
    description: 'Says over the page of a partner whose it is',
  }),
};
