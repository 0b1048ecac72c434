import { defineMessages } from 'react-intl';

export const messages = defineMessages({
  startCheckout: {
    id: 'autos.AutosStartVerifiedCheckoutScreen.startCheckout',
    defaultMessage: 'Start checkout',
    description: 'Button that opens the partner’s checkout',
  },
  seeHowItWorks: {
    id: 'autos.AutosStartVerifiedCheckoutScreen.seeHowItWorks',
    defaultMessage: 'See how it works',
    description: 'Link to a page about the partner',
  },
  disclosure: {
    id: 'autos.AutosStartVerifiedCheckoutScreen.disclosure',
    defaultMessage:
      "Tapping 'Start Checkout' takes you to Caramel’s portal. You consent to Lindora sharing your email and UserID with Caramel. All details provided after this point will go directly to Caramel.",
    description: 'Small print below the button',
  },
  startFailed: {
    id: 'autos.AutosStartVerifiedCheckoutScreen.startFailed',
    defaultMessage: 'Failed to start verified checkout',
    description: 'The partner gave no page for the checkout',
  },
});

export const buyerMessages = defineMessages({
  title: {
    id: 'autos.AutosStartVerifiedCheckoutScreen.buyer.title',
    defaultMessage: "Ready to buy? Here's how:",
    description: 'Heading for the buyer of a car',
  },
  valueProp1Title: {
    id: 'autos.AutosStartVerifiedCheckoutScreen.buyer.valueProp1Title',
    defaultMessage: 'Agree on a price with the seller',
    description: 'A step of the checkout, for the buyer',
  },
  valueProp1Subtitle: {
    id: 'autos.AutosStartVerifiedCheckoutScreen.buyer.valueProp1Subtitle',
    defaultMessage: 'Once you’ve settled on a price, you’re ready to move forward.',
    description: 'Explains the step to the buyer',
  },
  valueProp2Title: {
    id: 'autos.AutosStartVerifiedCheckoutScreen.buyer.valueProp2Title',
    defaultMessage: 'Start the checkout flow',
    description: 'A step of the checkout, for the buyer',
  },
  valueProp2Subtitle: {
    id: 'autos.AutosStartVerifiedCheckoutScreen.buyer.valueProp2Subtitle',
    defaultMessage: 'Purchase the vehicle online with financing and protection options.',
    description: 'Explains the step to the buyer',
  },
  valueProp3Title: {
    id: 'autos.AutosStartVerifiedCheckoutScreen.buyer.valueProp3Title',
    defaultMessage: 'Skip the DMV',
    description: 'A step of the checkout, for the buyer',
  },
  valueProp3Subtitle: {
    id: 'autos.AutosStartVerifiedCheckoutScreen.buyer.valueProp3Subtitle',
    defaultMessage: 'Caramel handles the title and registration paperwork for you.',
    description: 'Explains the step to the buyer',
  },
});

export const sellerMessages = defineMessages({
  title: {
    id: 'autos.AutosStartVerifiedCheckoutScreen.seller.title',
    defaultMessage: 'Securely sell this vehicle with Lindora Verified Checkout',
    description: 'Heading for the seller of a car',
  },
  valueProp1Title: {
    id: 'autos.AutosStartVerifiedCheckoutScreen.seller.valueProp1Title',
    defaultMessage: 'Agree on a price with the buyer',
    description: 'A step of the checkout, for the seller',
  },
  valueProp1Subtitle: {
    id: 'autos.AutosStartVerifiedCheckoutScreen.seller.valueProp1Subtitle',
    defaultMessage: 'Once you’ve settled on a price, you’re ready to move forward.',
    description: 'Explains the step to the seller',
  },
  valueProp2Title: {
    id: 'autos.AutosStartVerifiedCheckoutScreen.seller.valueProp2Title',
    defaultMessage: 'Start the checkout flow',
    description: 'A step of the checkout, for the seller',
  },
  valueProp2Subtitle: {
    id: 'autos.AutosStartVerifiedCheckoutScreen.seller.valueProp2Subtitle',
    defaultMessage: 'Caramel verifies the buyer’s identity so you can sell with peace of mind.',
    description: 'Explains the step to the seller',
  },
  valueProp3Title: {
    id: 'autos.AutosStartVerifiedCheckoutScreen.seller.valueProp3Title',
    defaultMessage: 'Get paid online',
    description: 'A step of the checkout, for the seller',
  },
  valueProp3Subtitle: {
    id: 'autos.AutosStartVerifiedCheckoutScreen.seller.valueProp3Subtitle',
    defaultMessage: 'Receive payment quickly and safely once the transaction is completed.',
    description: 'Explains the step to the seller',
  },
});

export const badgeMessages = defineMessages({
  poweredBy: {
    id: 'autos.PoweredByCaramel.poweredBy',
    defaultMessage: 'Powered by',
    description: 'Stands before the logo of the partner',
  },
});
