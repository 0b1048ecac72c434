import { format } from 'date-fns';
import type { ValueOf } from '@/analytics/ownNames';

/** Name under which the device keeps an event that is being written. */
export const EVENT_FORM = 'event';

/** Names of the event form's fields. */
export const LocalEventPostKeys = {
  Title: 'title',
  Description: 'description',
  TicketLink: 'ticketLink',
  StartDate: 'startDate',
  EndDate: 'endDate',
  EventStartTime: 'eventStartTime',
  EventEndTime: 'eventEndTime',
  Location: 'location',
  CategoryIds: 'categoryIds',
  Audiences: 'audiences',
  PriceType: 'priceType',
  Price: 'price',
} as const;

export const PriceType = { Free: 'free', Paid: 'paid' } as const;
export type PriceType = ValueOf<typeof PriceType>;

export interface EventAddress {
  streetAddress1: string;
  streetAddress2?: string;
  city: string;
  state: string;
  zipcode: string;
  latitude: string;
  longitude: string;
}

/**
 * A day as the form keeps it, "2030-06-06T00:00:00": without a zone it is the same one on a phone that has travelled
 * since.
 */
export const writeDay = (date: Date) => format(date, "yyyy-MM-dd'T'HH:mm:ss");

/** When an event takes place: days as `writeDay` makes them, times as "18:30". */
export interface EventDates {
  startDate: string;
  endDate: string;
  eventStartTime: string;
  eventEndTime: string;
}

export interface LocalEventPostFormValues extends EventDates {
  /** Id of the event that is changed. */
  id?: string;
  title: string;
  description: string;
  ticketLink?: string;
  location: EventAddress;
  categoryIds: string[];
  audiences: string;
  priceType: PriceType;
  /** Price as typed and formatted. */
  price: string;
}

export const newEventPost: LocalEventPostFormValues = {
  title: '',
  description: '',
  ticketLink: '',
  startDate: '',
  endDate: '',
  eventStartTime: '',
  eventEndTime: '',
  location: { streetAddress1: '', city: '', state: '', zipcode: '', latitude: '', longitude: '' },
  categoryIds: [],
  audiences: '',
  priceType: PriceType.Free,
  price: '',
};

/** Fields of the event form, in their order on the screen. */
export const FIELD_ORDER = [
  LocalEventPostKeys.Title,
  LocalEventPostKeys.Description,
  LocalEventPostKeys.StartDate,
  LocalEventPostKeys.EndDate,
  LocalEventPostKeys.EventStartTime,
  LocalEventPostKeys.EventEndTime,
  LocalEventPostKeys.Location,
  LocalEventPostKeys.CategoryIds,
  LocalEventPostKeys.PriceType,
  LocalEventPostKeys.Price,
  LocalEventPostKeys.TicketLink,
  LocalEventPostKeys.Audiences,
];

/** An event needs a house to go to, and a point on the map. */
export const isCompleteAddress = (address: Partial<EventAddress> | undefined): address is EventAddress =>
  Boolean(
    address?.streetAddress1 &&
      address.city &&
      address.state &&
      address.zipcode &&
      address.latitude &&
      address.longitude,
  );
