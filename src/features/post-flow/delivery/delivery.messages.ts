import { defineMessage, defineMessages } from 'react-intl';

export const locationRowMessages = defineMessages({
  set: {
    id: 'post-flow.select-location.set',
    defaultMessage: 'Set your location',
    description: 'Row that opens the choice of where the item is',
  },
  required: {
    id: 'post-flow.select-location.required',
    defaultMessage: '(required)',
    description: 'Follows "Set your location"',
  },
});

export const deliveryMessages = defineMessages({
  shipTitle: {
    id: 'post-flow.step4.shipping.shippingToggle.title',
    defaultMessage: 'Sell & ship nationwide',
    description: 'Switch that offers an item to buyers far away',
  },
  shipTooltip: {
    id: 'post-flow.step4.shipping.shippingToggle.tooltip',
    defaultMessage: 'Reach millions of more buyers nationwide',
    description: 'Explains the switch for shipping',
  },
  shipPolicy: {
    id: 'post-flow.step4.shipping.shippingToggle.shippingPolicyLink',
    defaultMessage: 'Shipping policy',
    description: 'Link to the rules for shipped items',
  },
  refusedPolicy: {
    id: 'post-flow.step4.sell-and-ship.shippingPolicyLink',
    defaultMessage: 'Shipping policy',
    description: 'Link to the rules, below the reason why an item cannot be shipped',
  },
  offTitle: {
    id: 'post-flow.shipping.shipping-disabled-view-title',
    defaultMessage: 'Your item won’t be shipped',
    description: 'Stands where the choices for shipping would be',
  },
  offBody: {
    id: 'post-flow.shipping.shipping-disabled-view-body',
    defaultMessage: 'Only buyers near you will see it, and they pick it up.',
    description: 'Explains what it means not to ship',
  },
  buyNowTitle: {
    id: 'postFlow.step4.shipping.buyNowToggle.title',
    defaultMessage: 'Auto accept',
    description: 'Check box: buyers can buy at the full price at once',
  },
  buyNowTooltip: {
    id: 'postFlow.step4.shipping.buyNowToggle.tooltip',
    defaultMessage: 'Buyers will see the "Buy Now" button and will pay full asking price for your item.',
    description: 'Explains "Auto accept"',
  },
  buyNowSubtitle: {
    id: 'postFlow.step4.shipping.buyNowToggle.subtitle',
    defaultMessage: 'Instantly accept the first full-price shipping offer.',
    description: 'Below "Auto accept"',
  },
  hazardousTitle: {
    id: 'postFlow.step4.shipping.hazardous.mainText',
    defaultMessage: 'Are you shipping hazardous materials?',
    description: 'Check box',
  },
  hazardousSubtitle: {
    id: 'postFlow.step4.shipping.hazardous.subText',
    defaultMessage: 'This includes any electronics with lithium batteries.',
    description: 'Below the question about hazardous materials',
  },
  hazardousLink: {
    id: 'postFlow.step4.shipping.hazardous.clickableSubText',
    defaultMessage: 'Learn More',
    description: 'Link to what the postal service calls hazardous',
  },
  hazardousTooltip: {
    id: 'postFlow.step4.shipping.hazardous.toolTipText',
    defaultMessage:
      'The United States Postal Service requires all shippers to declare shipment of hazardous materials, including any electronics with lithium batteries. If you are unsure if your item has hazardous materials, tap "Learn More" for more information. All hazardous materials are required to be mailed via ground transportation.',
    description: 'Explains the question about hazardous materials',
  },
  qrTitle: {
    id: 'postFlow.step4.shipping.qrCode.mainText',
    defaultMessage: 'Use print-free QR code shipping',
    description: 'Check box',
  },
  qrSubtitle: {
    id: 'postFlow.step4.shipping.qrCode.subText',
    defaultMessage: 'Scan the QR code at the post office and ship',
    description: 'Below the check box for shipping without a printer',
  },
  qrTooltip: {
    id: 'postFlow.step4.shipping.qrCode.toolTipText',
    defaultMessage: 'Receive a QR code instead to bring to the post office without having to print a label.',
    description: 'Explains shipping without a printer',
  },
  parcelsTitle: {
    id: 'postFlow.step4.shipping.parcels.title',
    defaultMessage: 'What size package will you use?',
    description: 'Heading of the sizes of packages',
  },
  parcelsSubtitle: {
    id: 'postFlow.step4.shipping.parcels.subtitle',
    defaultMessage: 'Buyer pays for shipping label',
    description: 'Below the heading of the sizes of packages',
  },
  parcelsHelp: {
    id: 'postFlow.step4.shipping.parcels.helpMeDecideLink',
    defaultMessage: 'Help me decide',
    description: 'Link to an article about packages',
  },
  termsSave: { id: 'Postflow.Shipping.Save', defaultMessage: 'Save', description: 'The button below' },
  termsPost: { id: 'Postflow.Shipping.Post', defaultMessage: 'Post', description: 'The button below' },
  termsAnd: {
    id: 'PostFlow.Shipping.and',
    defaultMessage: 'and ',
    description: 'Between two links, with a blank at its end',
  },
  termsShipping: {
    id: 'PostFlow.Shipping.shippingLink',
    defaultMessage: 'Shipping Policy ',
    description: 'Link, with a blank at its end',
  },
  termsOfService: {
    id: 'PostFlow.Shipping.tosLink',
    defaultMessage: 'Terms of Service',
    description: 'Link',
  },
});

export const feeMessage = defineMessage<{ rate: string }>({
  id: 'post-flow.step4.shipping.shippingToggle.subtitle',
  defaultMessage: '{rate}% service fee applies',
  description: 'Below the switch for shipping',
});

export const agreementMessage = defineMessage<{ buttonTitle: string }>({
  id: 'PostFlow.Shipping.shippingAgreement',
  defaultMessage: 'By tapping "{buttonTitle}", you agree to the Lindora ',
  description: 'Two links follow',
});

export const helpButtonMessage = defineMessage<{ title: string }>({
  id: 'postFlow.step4.shipping.row.help',
  defaultMessage: '{title} tooltip',
  description: 'Names the button with the question mark to screen readers',
});
