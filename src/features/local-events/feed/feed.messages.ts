import { defineMessages } from 'react-intl';

export const eventsFeedMessages = defineMessages({
  emptyState: {
    id: 'localEventFeed.EmptyState.emptyState',
    defaultMessage: 'More local events\n coming soon!',
    description: 'In place of the events where there are none',
  },
  resetFilters: {
    id: 'localEventFeed.EmptyState.resetFilters',
    defaultMessage: 'Reset my filters',
    description: 'Button that shows all events again where the filters have left none',
  },
  inLocalEvents: {
    id: 'local-events.LocalEventsFeedScreen.inLocalEventsSuffix',
    defaultMessage: 'in Local events',
    description: 'Stands after the keyword of a search for events',
  },
});

export const postButtonMessages = defineMessages({
  postLong: {
    id: 'localEvents.EventPostFlowFab.buttonTitle',
    defaultMessage: 'Post my event',
    description: 'Button among the events of the area that lets people post their own',
  },
  edit: {
    id: 'localEvents.EventPostFlowFab.editButtonTitle',
    defaultMessage: 'Edit',
    description: 'Button that changes an event',
  },
  postShort: {
    id: 'localEvents.EventPostFlowFab.postButtonTitle',
    defaultMessage: 'Post',
    description: 'Button among somebody’s own events that lets them post another one',
  },
});
