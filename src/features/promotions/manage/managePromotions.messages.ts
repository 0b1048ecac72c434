import { defineMessages } from 'react-intl';

export const managePromotionsMessages = defineMessages({
  heading: {
    id: 'promotedProducts.manage.heading',
    defaultMessage: 'Manage Vantaro',
    description: 'Title of the page about the seller’s subscription to promotions',
  },
  title: {
    id: 'promotedProducts.manage.title',
    defaultMessage: 'Switch plans',
    description: 'Heading on the page about the seller’s subscription to promotions',
  },
  learn: {
    id: 'promotedProducts.manage.learnButton',
    defaultMessage: 'Learn more about Vantaro',
    description: 'Opens the help page about the subscription to promotions',
  },
  helpTitle: {
    id: 'promotions.subscription-screen-title',
    defaultMessage: 'Vantaro',
    description: 'Title of the help page about the subscription to promotions',
  },
});
