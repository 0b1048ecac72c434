import { defineMessages } from 'react-intl';

export const planMessages = defineMessages({
  freeTrial: {
    id: 'premium.subscription.freeTrial',
    defaultMessage: 'Free trial*',
    description: 'Mark on a plan that can be tried for nothing',
  },
  from: {
    id: 'premium.subscription.from',
    defaultMessage: 'From',
    description: 'Before the lowest price of a day',
  },
  perMonth: {
    id: 'premium.subscription.perMonth',
    defaultMessage: '/mo',
    description: 'After the price of a month',
  },
  perYear: {
    id: 'premium.subscription.perYear',
    defaultMessage: '/yr',
    description: 'After the price of a year',
  },
  included: {
    id: 'promotedProducts.features.included',
    defaultMessage: 'Included',
    description: 'Read out for the check mark before a feature',
  },
  notIncluded: {
    id: 'promotedProducts.features.notIncluded',
    defaultMessage: 'Not included',
    description: 'Read out for the cross before a feature',
  },
});

/** Features in the order in which larger plans add them. */
export const featureMessages = defineMessages({
  first: {
    id: 'promotedProducts.features.first',
    defaultMessage: 'Shown above other items',
    description: 'What a promotion does',
  },
  twice: {
    id: 'promotedProducts.features.twice',
    defaultMessage: 'Seen by twice as many buyers',
    description: 'What a promotion does',
  },
  everyDay: {
    id: 'promotedProducts.features.everyDay',
    defaultMessage: 'Promoted every day',
    description: 'What a subscription to promotions does',
  },
  move: {
    id: 'promotedProducts.features.move',
    defaultMessage: 'Move it to another item anytime',
    description: 'What a subscription to promotions does',
  },
  trial: {
    id: 'promotedProducts.features.trial',
    defaultMessage: 'Free for the first 3 days',
    description: 'What a subscription to promotions does, for people who may try it',
  },
  save: {
    id: 'promotedProducts.features.save',
    defaultMessage: 'Save with a yearly plan',
    description: 'What a yearly subscription to promotions does',
  },
});
