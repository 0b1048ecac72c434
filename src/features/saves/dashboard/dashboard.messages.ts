import { defineMessages } from 'react-intl';

export const dashboardMessages = defineMessages({
  title: {
    id: 'saved-items.title-saved-lists',
    defaultMessage: 'Saved lists',
    description: 'Heading above all lists of saved items',
  },
  more: {
    id: 'saved-items.more',
    defaultMessage: 'More',
    description: 'Screen reader name of the button that leads to what can be done with a list of saved items',
  },
  rename: {
    id: 'saved-items.rename',
    defaultMessage: 'Rename list',
    description: 'Gives a list of saved items another name',
  },
});
