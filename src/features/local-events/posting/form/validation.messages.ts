import { defineMessages } from 'react-intl';

export const postLocalEventValidationMessages = defineMessages({
  titleDescriptionRequired: {
    id: 'localEventPosting.validation.titleDescriptionRequired',
    defaultMessage: 'Please add a title and description to your event',
    description: 'Error in the form for an event',
  },
  dateTimeRequired: {
    id: 'localEventPosting.validation.dateTimeRequired',
    defaultMessage: 'Please add a date and time to your event',
    description: 'Error in the form for an event',
  },
  endTimeBeforeCurrentTime: {
    id: 'localEventPost.endTimeAfterCurrentTime',
    defaultMessage: 'End time must be after current time',
    description: 'Error in the form for an event that would be over already',
  },
  endTimeBeforeStartTime: {
    id: 'localEventPost.endTimeAfterStartTime',
    defaultMessage: 'End time must be after start time',
    description: 'Error in the form for an event that would end before it begins',
  },
  locationRequired: {
    id: 'localEventPosting.validation.locationRequired',
    defaultMessage: 'Please add a location for your event',
    description: 'Error in the form for an event',
  },
  minEventTypeSelection: {
    id: 'localEventPosting.validation.minEventTypeSelection',
    defaultMessage: 'Please select at least 1 event type',
    description: 'Error in the form for an event',
  },
  maxEventTypeSelection: {
    id: 'localEventPosting.validation.maxEventTypeSelection',
    defaultMessage: 'Select up to three types',
    description: 'Says how many types an event can have',
  },
  invalidTicketUrl: {
    id: 'localEventPosting.validation.invalidTicketUrl',
    defaultMessage: 'Please enter a valid URL',
    description: 'Error in the form for an event, at the address of the tickets',
  },
  ticketUrlRequiredWhenPaid: {
    id: 'localEventPosting.validation.ticketUrlRequiredWhenPaid',
    defaultMessage: 'Ticket URL required when event is paid',
    description: 'Error in the form for an event',
  },
  audiences: {
    id: 'localEventPosting.validation.audiences',
    defaultMessage: 'Please select an audience',
    description: 'Error in the form for an event',
  },
  priceRequired: {
    id: 'localEventPosting.validation.priceRequired',
    defaultMessage: 'Please enter a price',
    description: 'Error in the form for an event',
  },
  priceValid: {
    id: 'localEventPosting.validation.priceValid',
    defaultMessage: 'Please enter a valid price',
    description: 'Error in the form for an event',
  },
});
