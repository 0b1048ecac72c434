import { defineMessage, type MessageTag } from 'react-intl';

type Links = { linkTerms: MessageTag; linkPrivacy: MessageTag };

export const premiumMessages = {
  processing: defineMessage({
    id: 'premium.subscription.processing',
    defaultMessage: 'Processing',
    description: 'While the premium membership is being bought',
  }),
  successMessage: defineMessage({
    id: 'premium.subscription.successMessage',
    defaultMessage: 'Refresh your feed & enjoy Lindora Premium',
    description: 'Once the premium membership has been bought',
  }),
  title: defineMessage({
    id: 'premium.subscription.title',
    defaultMessage: 'Premium members get 60% faster responses',
    description: 'Heading of the offer of the premium membership',
  }),
  notOffered: defineMessage({
    id: 'premium.subscription.notOffered',
    defaultMessage: 'Lindora Premium isn’t available for your account',
    description: 'Shown to a business that has asked for the premium membership, which it can’t have',
  }),
  price: defineMessage<{ price: string; interval: string }>({
    id: 'premium.subscription.price',
    defaultMessage: 'Only {price}/{interval}',
    description: 'What the premium membership costs, as in "Only $7.99/month"',
  }),
  noObligation: defineMessage({
    id: 'premium.subscription.noObligation',
    defaultMessage: 'Automatically renews. Cancel anytime.',
    description: 'Below the price of the premium membership',
  }),
  terms: defineMessage<Links>({
    id: 'premium.subscription.terms',
    defaultMessage:
      'By purchasing the Lindora Premium Subscription you agree to the Lindora <linkTerms>Terms of Service</linkTerms> and acknowledge the <linkPrivacy>Privacy Policy</linkPrivacy>.',
    description: 'Below the button that buys the premium membership',
  }),
  enjoy: defineMessage({
    id: 'premium.offer.enjoy',
    defaultMessage: 'Enjoy:',
    description: 'Above what the premium membership holds',
  }),
  saveNow: defineMessage({
    id: 'premium.offer.purchase',
    defaultMessage: 'Save now',
    description: 'Buys the premium membership at a lower price',
  }),
  offerTerms: defineMessage<Links>({
    id: 'premium.offer.terms',
    defaultMessage:
      '*$7.99/mo after 3 months. Automatically renews. Cancel anytime. By purchasing the Lindora Premium Subscription you agree to the Lindora <linkTerms>Terms of Service</linkTerms> and acknowledge the <linkPrivacy>Privacy Policy</linkPrivacy>.',
    description: 'Below the button that buys the premium membership at a lower price',
  }),
  congratulations: defineMessage({
    id: 'account.premium.title',
    defaultMessage: 'Congratulations,\n you are now a Premium member',
    description: 'Heading after the premium membership was bought',
  }),
  benefits: defineMessage({
    id: 'account.premium.benefits',
    defaultMessage: 'Your Premium benefits:',
    description: 'Above what the premium membership holds',
  }),
  startShopping: defineMessage({
    id: 'account.premium.cta',
    defaultMessage: 'Refresh the page and get shopping',
    description: 'Closes the thanks for buying the premium membership',
  }),
  manageHeading: defineMessage({
    id: 'lindoraPremium.manage.heading',
    defaultMessage: 'Manage Lindora Premium',
    description: 'Title of the page about the user’s own membership',
  }),
  manageTitle: defineMessage({
    id: 'lindoraPremium.manage.title',
    defaultMessage: 'Manage subscription',
    description: 'Heading on the page about the user’s own membership',
  }),
  learnMore: defineMessage({
    id: 'lindoraPremium.manage.learnButton',
    defaultMessage: 'Learn more about Lindora Premium',
    description: 'Opens the help article about the membership',
  }),
};
