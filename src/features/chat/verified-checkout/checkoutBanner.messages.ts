import { defineMessages } from 'react-intl';

export const checkoutBannerMessages = defineMessages({
  startSeller: {
    id: 'autos.AutosVerifiedCheckoutBanner.title.start.seller',
    defaultMessage: 'Sell with Lindora Verified Checkout',
    description: 'Invites the seller of a car to the checkout',
  },
  startBuyer: {
    id: 'autos.AutosVerifiedCheckoutBanner.title.start.buyer',
    defaultMessage: 'Buy with Lindora Verified Checkout',
    description: 'Invites the buyer of a car to the checkout',
  },
  checkoutComplete: {
    id: 'autos.AutosVerifiedCheckoutBanner.title.checkoutComplete',
    defaultMessage: 'Checkout complete. See next steps.',
    description: 'Both sides have done all that the checkout asks',
  },
  stepsCompleted: {
    id: 'autos.AutosVerifiedCheckoutBanner.title.stepsCompleted',
    defaultMessage: 'Your Verified Checkout steps are done',
    description: 'The other side still has something to do',
  },
  continueCheckout: {
    id: 'autos.AutosVerifiedCheckoutBanner.title.continue',
    defaultMessage: 'Continue Verified Checkout',
    description: 'The checkout has begun',
  },
  getStarted: {
    id: 'autos.AutosVerifiedCheckoutBanner.cta.getStarted',
    defaultMessage: 'Get started',
    description: 'Button that leads to the start of the checkout',
  },
  continue: {
    id: 'autos.AutosVerifiedCheckoutBanner.cta.continue',
    defaultMessage: 'Continue',
    description: 'Button that leads back to the checkout',
  },
  view: {
    id: 'autos.AutosVerifiedCheckoutBanner.cta.view',
    defaultMessage: 'View',
    description: 'Button that leads back to the checkout, where nothing is left to do',
  },
  yourProgress: {
    id: 'autos.AutosVerifiedCheckoutBanner.progress.yourProgress',
    defaultMessage: 'Your progress',
    description: 'Stands above a bar',
  },
  buyersProgress: {
    id: 'autos.AutosVerifiedCheckoutBanner.progress.buyersProgress',
    defaultMessage: 'Buyer’s progress',
    description: 'Stands above a bar',
  },
  sellersProgress: {
    id: 'autos.AutosVerifiedCheckoutBanner.progress.sellersProgress',
    defaultMessage: 'Seller’s progress',
    description: 'Stands above a bar',
  },
  featureHighlight: {
    id: 'autos.AutosVerifiedCheckoutBanner.seller.featureHighlight',
    defaultMessage: 'Sell your car through a secure\nprocess with Lindora Verified\nCheckout',
    description: 'Points the button out to sellers, in three short lines',
  },
});
