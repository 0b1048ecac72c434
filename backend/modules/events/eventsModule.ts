import { notFound } from '../../errors';
import type { BackendModule } from '../../module';
import { isHiddenFrom } from '../relations/relations';
import { describeEvent, describeOwnEvent, describePage } from './describeEvent';
import { POST_OPTIONS } from './eventChoices';
import { answerEventFeed, answerOwnEvents } from './eventFeed';
import { events } from './events';
import { findOwnEvent, saveEvent } from './saveEvent';

/** What people of the town can go to, and what they invite others to. */
export const eventsModule: BackendModule = {
  name: 'events',
  resolvers: {
    Query: {
      localEventFeed: (_, { input }, context) => answerEventFeed(input, context),
      localEventsSearch: (_, { input }, context) => answerEventFeed(input, context),
      localEventDetails: (_, { input }, context) => {
        const event = events(context.world).get(input.localEventId);
        if (!event || isHiddenFrom(context.caller, event.ownerId, context.world))
          throw notFound('This event no longer exists.');
        return describePage(event, context);
      },
      localEventPostOptions: () => POST_OPTIONS,
      localEventFormData: (_, { input }, context) => ({
        event: describeOwnEvent(findOwnEvent(input.eventId, context), context),
      }),
      myLocalEventFeed: (_, { params }, context) => answerOwnEvents(params, context),
    },
    Mutation: {
      createOrUpdateLocalEventPost: (_, { input }, context) => ({
        eventPosted: describeEvent(saveEvent(input, context), context),
      }),
      deleteLocalEventPost: (_, { input }, context) => {
        const { id } = findOwnEvent(input.localEventId, context);
        return { success: events(context.world).delete(id) };
      },
    },
  },
};
