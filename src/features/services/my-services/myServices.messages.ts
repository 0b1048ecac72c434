import { defineMessage } from 'react-intl';

export const myServicesMessages = {
  retry: defineMessage({
    id: 'services.MyServiceList.errorStateAction',
    defaultMessage: 'Retry',
    description: 'Button that loads somebody’s own services again',
  }),
  emptyStateTitle: defineMessage({
    id: 'services.MyServicesEmptyState.emptyStateTitle',
    defaultMessage: 'No service listings',
    description: 'Title in place of the services of somebody who has none',
  }),
  emptyStateDescription: defineMessage({
    id: 'services.MyServicesEmptyState.emptyStateDescription',
    defaultMessage:
      "You currently have no service listings. Once you post something you'll be able to manage it here.",
    description: 'Text in place of the services of somebody who has none',
  }),
  emptyStatePostButton: defineMessage({
    id: 'services.MyServicesEmptyState.emptyStatePostButton',
    defaultMessage: 'Post',
    description: 'Button that lets somebody offer a first service',
  }),
  repostedAt: defineMessage<{ date: string }>({
    id: 'services.serviceListingTile.repostedAt',
    defaultMessage: 'Reposted {date}',
    description: 'Says when a service was posted again',
  }),
  postedAt: defineMessage<{ date: string }>({
    id: 'services.serviceListingTile.postedAt',
    defaultMessage: 'Posted {date}',
    description: 'Says when a service was posted',
  }),
  edit: defineMessage({
    id: 'services.serviceListingTile.edit',
    defaultMessage: 'Edit',
    description: 'Button that changes a service',
  }),
  repost: defineMessage({
    id: 'services.serviceListingTile.repost',
    defaultMessage: 'Repost',
    description: 'Button that posts a service again',
  }),
  dayLeft: defineMessage({
    id: 'services.ServiceListingTileLabel.dayLeft',
    defaultMessage: ' - 1 day left',
    description: 'Stands after the state of a service',
  }),
  daysLeft: defineMessage<{ days: number }>({
    id: 'services.ServiceListingTileLabel.daysLeft',
    defaultMessage: ' - {days} days left',
    description: 'Stands after the state of a service',
  }),
};
