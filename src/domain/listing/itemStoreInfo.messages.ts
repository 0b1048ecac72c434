import { defineMessages } from 'react-intl';

export const itemStoreInfoMessages = defineMessages({
  businessInformation: {
    id: 'listings.ItemStoreInfo.businessInformation',
    defaultMessage: 'Business Information',
    description: 'What a screen reader calls the list of address, website and opening hours',
  },
  address: {
    id: 'listings.ItemStoreInfo.location',
    defaultMessage: 'Located at',
    description: 'Names the icon beside an address',
  },
  website: {
    id: 'listings.ItemStoreInfo.webAddress',
    defaultMessage: 'Web address',
    description: 'Names the icon beside the address of a website',
  },
  phone: {
    id: 'listings.ItemStoreInfo.phone',
    defaultMessage: 'Phone number',
    description: 'Names the icon beside a phone number',
  },
  open: {
    id: 'listings.ItemStoreInfo.open',
    defaultMessage: 'Open',
    description: 'Stands before the day on which a shop next opens, such as "today"',
  },
  closed: {
    id: 'listings.ItemStoreInfo.closed',
    defaultMessage: 'Closed',
    description: 'In place of the opening hours of a day',
  },
  hours: {
    id: 'listings.ItemStoreInfo.hours',
    defaultMessage: 'Hours',
    description: 'Stands before the opening hours of a day',
  },
  showHours: {
    id: 'listings.ItemStoreInfo.showHours',
    defaultMessage: 'See hours of operation',
    description: 'Shows the opening hours of the whole week',
  },
  hideHours: {
    id: 'listings.ItemStoreInfo.hideHours',
    defaultMessage: 'Hide hours of operation',
    description: 'Hides the opening hours of the whole week',
  },
});

export const dayMessages = defineMessages({
  today: { id: 'listings.ItemStoreInfo.today', defaultMessage: 'today', description: 'Follows "Open"' },
  tomorrow: {
    id: 'listings.ItemStoreInfo.tomorrow',
    defaultMessage: 'tomorrow',
    description: 'Follows "Open"',
  },
  monday: { id: 'listings.ItemStoreInfo.monday', defaultMessage: 'Monday', description: 'Day of the week' },
  tuesday: {
    id: 'listings.ItemStoreInfo.tuesday',
    defaultMessage: 'Tuesday',
    description: 'Day of the week',
  },
  wednesday: {
    id: 'listings.ItemStoreInfo.wednesday',
    defaultMessage: 'Wednesday',
    description: 'Day of the week',
  },
  thursday: {
    id: 'listings.ItemStoreInfo.thursday',
    defaultMessage: 'Thursday',
    description: 'Day of the week',
  },
  friday: { id: 'listings.ItemStoreInfo.friday', defaultMessage: 'Friday', description: 'Day of the week' },
  saturday: {
    id: 'listings.ItemStoreInfo.saturday',
    defaultMessage: 'Saturday',
    description: 'Day of the week',
  },
  sunday: { id: 'listings.ItemStoreInfo.sunday', defaultMessage: 'Sunday', description: 'Day of the week' },
});
