import { defineMessages } from 'react-intl';

export const filterDateMessages = defineMessages({
  customDate: {
    id: 'FilterDate.CustomDateButton',
    defaultMessage: 'Custom date',
    description: 'Button that opens a calendar to choose days from',
  },
  calendarHeader: {
    id: 'FilterDate.CalendarHeader',
    defaultMessage: 'Custom date',
    description: 'Heading above the calendar to choose days from',
  },
});
