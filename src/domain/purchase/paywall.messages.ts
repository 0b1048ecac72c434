import { defineMessage } from 'react-intl';

export const paywallMessages = {
  options: defineMessage({
    id: 'paywall.options',
    defaultMessage: 'Ways to pay',
    description: 'Names the choice between ways to pay for a post to screen readers',
  }),
  seeMore: defineMessage({
    id: 'PaywallButtonOptions.seeMoreOptions',
    defaultMessage: 'See more options',
    description: 'Leads from the first ways to pay for a post to all of them',
  }),
  contact: defineMessage({
    id: 'postFlow.purchasePost.contact',
    defaultMessage: 'Contact',
    description: 'Button that leads to the sales team, where a post costs a fee',
  }),
  ctaPriceToPost: defineMessage<{ title: string }>({
    id: 'paywall.ctaPriceToPost',
    defaultMessage: 'Pay {title} to post',
    description: 'Button that pays the fee of a post; the title is the price with its currency',
  }),
  subscriptionTitle: defineMessage({
    id: 'paywallLegalCopy.subscriptionTitle',
    defaultMessage: 'Subscribe & post',
    description: 'Button that buys a plan of posts and posts the item',
  }),
  singlePostTitle: defineMessage({
    id: 'paywallLegalCopy.singlePostTitle',
    defaultMessage: 'Post 1 item',
    description: 'Button that pays for one post and posts the item',
  }),
  legalTerms: defineMessage<{ title: string }>({
    id: 'paywallLegalCopy.legalTerms',
    defaultMessage: "By clicking {title} you agree to Lindora's ",
    description: 'Begins the sentence with the links to the terms and the privacy policy; names the button',
  }),
  legalTermsAcknowledge: defineMessage({
    id: 'paywallLegalCopy.legalTermsAcknowledge',
    defaultMessage: ' and acknowledge the ',
    description: 'Between the links to the terms and the privacy policy',
  }),
  subscriptionTerms: defineMessage({
    id: 'paywallLegalCopy.subscriptionTerms',
    defaultMessage: 'Subscriptions automatically renew, and you can cancel anytime.',
    description: 'Below the plans of posts',
  }),
};
