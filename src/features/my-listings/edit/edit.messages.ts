import { defineMessage, defineMessages } from 'react-intl';

export const editMessages = defineMessages({
  edit: {
    id: 'my-listings.MyListingsScreen.edit',
    defaultMessage: 'Edit',
    description: 'Button that lets sellers choose several of their listings',
  },
  cancel: {
    id: 'my-listings.MyListingsScreen.cancel',
    defaultMessage: 'Cancel',
    description: 'Button that ends the choice of listings',
  },
  selectAll: {
    id: 'my-listings.MyListingsEditActions.selectAll',
    defaultMessage: 'Select all',
    description: 'Name of the box that ticks all listings that are loaded',
  },
  othersLeft: {
    id: 'my-listings.MyListingsEditActions.othersLeft',
    defaultMessage: 'The others haven’t changed and are still ticked. Please try again.',
    description: 'Told when an action has reached only some of the ticked listings',
  },
});

export const selectedMessage = defineMessage<{ count: number }>({
  id: 'my-listings.MyListingsEditActions.selected',
  defaultMessage: '{count, plural, =0 {Select all} other {# selected}}',
  description: 'How many listings are ticked; with none, what the box beside it does',
});

export const partlyArchivedMessage = defineMessage<{ done: number; all: number }>({
  id: 'my-listings.MyListingsEditActions.partlyArchived',
  defaultMessage: '{done} of {all} listings archived',
  description: 'Heading when only some of the ticked listings could be archived',
});

export const partlyUnarchivedMessage = defineMessage<{ done: number; all: number }>({
  id: 'my-listings.MyListingsEditActions.partlyUnarchived',
  defaultMessage: '{done} of {all} listings unarchived',
  description: 'Heading when only some of the ticked listings could be put up for sale again',
});
