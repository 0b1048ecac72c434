import { defineMessage } from 'react-intl';

export const congratulationsMessages = {
  title: defineMessage({
    id: 'promotions.congratulations-screen-title',
    defaultMessage: 'Congratulations!',
    description: 'Title of the screen after the sale of a promoted item',
  }),
  selectNext: defineMessage({
    id: 'promotions.congratulations-select-next',
    defaultMessage: 'Select next item to promote',
    description: 'Heading above the items that a subscription can promote next',
  }),
  seeAll: defineMessage({
    id: 'promotions.congratulations-list-footer',
    defaultMessage: 'See all my listings',
    description: 'Below the items that a subscription can promote next',
  }),
  autoTitle: defineMessage({
    id: 'promotions.auto-promote-dialog-title',
    defaultMessage: 'We’ll choose for you',
    description: 'Dialog for a seller who doesn’t choose the next item to promote',
  }),
  autoBody: defineMessage({
    id: 'promotions.auto-promote-dialog-body',
    defaultMessage: 'Your most valuable item is promoted next. You can change that anytime.',
    description: 'Dialog for a seller who doesn’t choose the next item to promote',
  }),
  views: defineMessage<{ count: number }>({
    id: 'my-offers.views',
    defaultMessage: '{count, plural, one {# view} other {# views}}',
    description: 'How often a listing was looked at',
  }),
  buyers: defineMessage<{ count: number }>({
    id: 'my-offers.buyers',
    defaultMessage: '{count, plural, one {# buyer} other {# buyers}}',
    description: 'How many people have written about a listing',
  }),
};
