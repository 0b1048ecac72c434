import { defineMessage, defineMessages, type MessageTag } from 'react-intl';

export const overviewMessages = defineMessages({
  addTitleAndDescription: {
    id: 'EventTitleDescriptionOverview.addTitleAndDescription',
    defaultMessage: 'Add title and description',
    description: 'Row in the form for an event that leads to its texts',
  },
  addDateAndTime: {
    id: 'EventDateTimeOverview.addDateAndTime',
    defaultMessage: 'Add date and time',
    description: 'Row in the form for an event that leads to its dates',
  },
  addLocation: {
    id: 'PostLocalEvent.EventAddressOverview.emptyText',
    defaultMessage: 'Add location',
    description: 'Row in the form for an event that leads to its address',
  },
  edit: {
    id: 'EventDateTimeOverview.edit',
    defaultMessage: 'Edit',
    description: 'Button beside what has been filled in for an event',
  },
  eventType: {
    id: 'localEventPost.eventTypeTitle',
    defaultMessage: 'Event type',
    description: 'Label in the form for an event',
  },
  free: {
    id: 'localEventPost.LocalEventPriceField.free',
    defaultMessage: 'Free',
    description: 'An event that costs nothing',
  },
  paid: {
    id: 'localEventPost.LocalEventPriceField.paid',
    defaultMessage: 'Paid',
    description: 'An event that costs something',
  },
  eventPrice: {
    id: 'localEventPost.LocalEventPriceField.eventPrice',
    defaultMessage: 'Event price',
    description: 'Label over the choice between free and paid',
  },
  ticketPrice: {
    id: 'localEventPost.LocalEventPriceField.ticketPrice',
    defaultMessage: 'Ticket price',
    description: 'Label of the field for what an event costs',
  },
  ticketUrl: {
    id: 'localEventPost.ticketUrlRequired',
    defaultMessage: 'Ticket URL',
    description: 'Label of the field for the address where tickets are sold',
  },
  ticketUrlHelpText: {
    id: 'localEventPost.ticketUrlHelpText',
    defaultMessage: 'Add a link for people to get tickets to this event',
    description: 'Below the field for the address where tickets are sold',
  },
  agesWelcome: {
    id: 'localEventPost.LocalEventAudienceField.agesWelcome',
    defaultMessage: 'Ages welcome',
    description: 'Label over the choice of who may come to an event',
  },
});

export const optionalTicketUrl = defineMessage<{ Opt: MessageTag }>({
  id: 'localEventPost.ticketUrl',
  defaultMessage: 'Ticket URL <Opt>(Optional)</Opt>',
  description: 'Label of the field for the address where tickets are sold, of an event that is free',
});
