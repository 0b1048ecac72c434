import { defineMessages } from 'react-intl';

export const homeTabMessages = defineMessages({
  items: {
    id: 'homeTabScreenOptions.items',
    defaultMessage: 'For sale',
    description: 'Name of the part of the marketplace with things that people sell',
  },
  jobs: {
    id: 'homeTabScreenOptions.jobs',
    defaultMessage: 'Jobs',
    description: 'Name of the part of the marketplace with job offers',
  },
  services: {
    id: 'homeTabScreenOptions.services',
    defaultMessage: 'Services',
    description: 'Name of the part of the marketplace with craftsmen and other services',
  },
  rentals: {
    id: 'homeTabScreenOptions.rentals',
    defaultMessage: 'Rentals',
    description: 'Name of the part of the marketplace with homes to rent',
  },
  coupons: {
    id: 'homeTabScreenOptions.coupons',
    defaultMessage: 'Coupons',
    description: 'Name of the part of the marketplace with coupons of shops near by',
  },
  localEvents: {
    id: 'homeTabScreenOptions.localEvents',
    defaultMessage: 'Local events',
    description: 'Name of the part of the marketplace with events near by',
  },
  localNews: {
    id: 'homeTabScreenOptions.localNews',
    defaultMessage: 'Local news',
    description: 'Name of the part of the marketplace with news of the area',
  },
  community: {
    id: 'homeTabScreenOptions.community',
    defaultMessage: 'Community',
    description: 'Name of the part of the marketplace where neighbours ask and answer',
  },
});
