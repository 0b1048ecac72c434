import { defineMessage, defineMessages } from 'react-intl';

export const formLabels = defineMessages({
  category: {
    id: 'phoenix.PostFlow.category',
    defaultMessage: 'Category',
    description: 'Label of a field, and title of the sheet with its choices',
  },
  condition: {
    id: 'phoenix.PostFlow.condition',
    defaultMessage: 'Condition',
    description: 'Label of a field',
  },
  description: {
    id: 'phoenix.PostFlow.description',
    defaultMessage: 'Description',
    description: 'Label of a field',
  },
  location: { id: 'phoenix.PostFlow.location', defaultMessage: 'Location', description: 'Label of a field' },
  title: { id: 'phoenix.PostFlow.title', defaultMessage: 'Title', description: 'Label of a field' },
  price: {
    id: 'phoenix.PostFlow.price',
    defaultMessage: 'Price',
    description: 'Names a field to screen readers',
  },
});

export const phoenixPostFlowMessages = {
  ...defineMessages({
    screenTitle: {
      id: 'phoenix.PhoenixPostFlowScreen.title',
      defaultMessage: 'Post an item',
      description: 'Title of the camera with which a listing begins',
    },
    discard: {
      id: 'phoenix.PhoenixPostFlowScreen.discard',
      defaultMessage: 'Your photos and the details of your listing will be lost.',
      description: 'Asked before a started listing is left',
    },
    confirm: {
      id: 'phoenix.PostFlow.confirm',
      defaultMessage: 'Confirm & post',
      description: 'Button that posts the listing',
    },
    nextPayment: {
      id: 'phoenix.PostFlow.nextPayment',
      defaultMessage: 'Next: Payment',
      description: 'Button that leads to the fee of the post',
    },
    legal: {
      id: 'phoenix.PostFlow.legal',
      defaultMessage:
        "AI generated content could be inaccurate. By tapping “Confirm & post” you acknowledge that you've reviewed the listing details.",
      description: 'Below the button that posts the listing',
    },
    legalNextPayment: {
      id: 'phoenix.PostFlow.legalNextPayment',
      defaultMessage:
        "By tapping ''Next: Payment,'' you agree that this AI-assisted listing accurately represents your item and complies with our marketplace guidelines. You assume all responsibility for the posted content.",
      description: 'Below the button that leads to the fee of the post',
    },
    legalGeneratedContent: {
      id: 'phoenix.PostFlow.legalGeneratedContent',
      defaultMessage:
        'This AI-generated content is a suggestion. You understand that you are responsible for confirming that all information accurately describes your item.',
      description: 'Below the texts that were written for the seller',
    },
    fieldRequired: {
      id: 'phoenix.PostFlow.fieldRequired',
      defaultMessage: 'This field is required',
      description: 'Error of an empty field',
    },
    footerTitle: {
      id: 'phoenix.PostFlow.footerTitle',
      defaultMessage: 'Take a photo to start your listing',
      description: 'Below the camera, before the first photo',
    },
    footerDescription: {
      id: 'phoenix.PostFlow.footerDescription',
      defaultMessage: 'More photos mean more offers. Add more\n(5 is best) to increase your odds of selling.',
      description: 'Below the camera, before the first photo',
    },
    recommendedPriceToolTipDisclaimer: {
      id: 'phoenix.PostFlow.recommendedPriceToolTipDisclaimer',
      defaultMessage:
        'The recommended price is determined by comparing your item to seemingly similar items in your area and their listing prices. Listing your item at this price could increase its chance of selling.',
      description: 'Explains the recommended price',
    },
  }),
  descriptionMaxLength: defineMessage<{ descriptionMaxLength: number }>({
    id: 'phoenix.PostFlow.descriptionMaxLength',
    defaultMessage: 'The description must be at most {descriptionMaxLength} characters',
    description: 'Error of a description that is too long',
  }),
};
