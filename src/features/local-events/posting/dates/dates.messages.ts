import { defineMessages } from 'react-intl';

export const datesMessages = defineMessages({
  dates: {
    id: 'LocalEventPostingDateSelectorScreen.datesCopy',
    defaultMessage: 'Event date(s)',
    description: 'Title of the sheet with an event’s days',
  },
  time: {
    id: 'LocalEventPostingDateSelectorScreen.timeCopy',
    defaultMessage: 'Event time',
    description: 'Title of the sheet with an event’s times',
  },
  next: {
    id: 'PostLocalEventScreen.next',
    defaultMessage: 'Next',
    description: 'Button that leads from an event’s days to its times',
  },
  apply: {
    id: 'LocalEventPostingDateSelectorScreen.apply',
    defaultMessage: 'Apply',
    description: 'Button that takes over an event’s first date',
  },
  update: {
    id: 'LocalEventPostingDateSelectorScreen.update',
    defaultMessage: 'Update',
    description: 'Button that takes over an event’s changed date',
  },
  discard: {
    id: 'LocalEventPostingDateSelectorScreen.dialogDescription',
    defaultMessage: 'You have unsaved changes to your date and time.',
    description: 'Asked before the sheet with an event’s dates is closed',
  },
  start: {
    id: 'LocalEventPostingDateSelectorScreen.start',
    defaultMessage: 'Start',
    description: 'Heading over the times at which an event can begin',
  },
  end: {
    id: 'LocalEventPostingDateSelectorScreen.end',
    defaultMessage: 'End',
    description: 'Heading over the times at which an event can end',
  },
});
