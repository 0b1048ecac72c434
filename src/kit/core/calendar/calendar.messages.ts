import { defineMessages } from 'react-intl';

export const calendarMessages = defineMessages({
  previous: {
    id: 'core.DateRangePicker.previousMonth',
    defaultMessage: 'Previous month',
    description: 'Name of the button that turns a calendar back',
  },
  next: {
    id: 'core.DateRangePicker.nextMonth',
    defaultMessage: 'Next month',
    description: 'Name of the button that turns a calendar on',
  },
});
