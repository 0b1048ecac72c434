import { defineMessages } from 'react-intl';

export const accessoryMessages = defineMessages({
  previous: {
    id: 'ui.InputAccessoryView.previousLabel',
    defaultMessage: 'Previous field',
    description: 'Button above the keyboard that leads to the field above',
  },
  next: {
    id: 'ui.InputAccessoryView.nextLabel',
    defaultMessage: 'Next field',
    description: 'Button above the keyboard that leads to the field below',
  },
  done: {
    id: 'ui.InputAccessoryView.doneLabel',
    defaultMessage: 'Done',
    description: 'Button above the keyboard that puts it away',
  },
});
