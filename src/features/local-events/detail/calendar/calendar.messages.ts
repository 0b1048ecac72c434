import { defineMessages } from 'react-intl';

export const calendarMessages = defineMessages({
  addToCalendar: {
    id: 'LocalEventsAddToCalendarButton.addToCalendar',
    defaultMessage: 'Add to calendar',
    description: 'Button that puts an event into the phone’s calendar',
  },
  savedToCalendar: {
    id: 'LocalEventsAddToCalendarButton.savedToCalendar',
    defaultMessage: 'Saved to calendar',
    description: 'The same button once the event is in the calendar',
  },
  goToSettings: {
    id: 'CalendarPermissions.goToSettings',
    defaultMessage:
      'To save the event, Lindora needs to access your calendar.\n Please turn on calendar in your settings.',
    description: 'Asks whoever has refused the calendar to allow it in the phone’s settings',
  },
  confirmGoToSettings: {
    id: 'CalendarPermissions.confirmGoToSettings',
    defaultMessage: 'Go to settings',
    description: 'Button that opens the phone’s settings',
  },
});
