import type { BackendModule } from '../../module';
import { listings } from '../listings/listings';
import { answerRequest, openDiscussion, react, readUntil, writeFirst, writeLater } from './conversation';
import { discussions } from './discussions';
import { answerMeetupSpots, getMeetupStatus, suggestMeetupSpot } from './meetups';
import { makeOffer } from './offers';
import { quickReplies } from './quickReplies';
import { sellerAnswers } from './sellerAnswers';
import { suggestedMessages } from './suggestedMessages';

export const chatModule: BackendModule = {
  name: 'chat',
  settings: [sellerAnswers],
  resolvers: {
    Query: {
      chatDiscussion: (_, { input }, context) => openDiscussion(input, context),
      suggestedMessageForItem: (_, { listingId, itemId }, { world, caller }) => {
        const listing = listings(world).find(listingId ?? itemId ?? '');
        const discussion =
          listing && caller && discussions(world).between(caller.id, listing.sellerId, listing.listingId);
        return {
          threadInfo: discussion && { id: discussion.id },
          suggestions: listing ? suggestedMessages(listing) : [],
        };
      },
      quickReplies: (_, __, context) => quickReplies(context.world).of(context.requireUser().id),
      meetupSpots: (_, { location }) => answerMeetupSpots(location),
      getMeetupStatus: (_, { buyerId, itemId }, context) => getMeetupStatus(buyerId, itemId, context),
    },
    Mutation: {
      postFirstMessage: (_, { data }, context) => ({
        discussionId: writeFirst(data, context).id,
      }),
      postMessage: (_, { data, photoUuids }, context) => writeLater(data, photoUuids ?? [], context),
      suggestMeetupSpot: (_, { args }, context) => suggestMeetupSpot(args, context),
      makeOffer: (_, { data }, context) => makeOffer(data, context),
      updateReadDate: (_, { data }, context) => readUntil(data, context),
      updateP2PRequestStatus: (_, { input }, context) => answerRequest(input, context),
      setMessageReaction: (_, { messageId, reaction }, context) =>
        react(messageId, reaction ?? undefined, context),
      createQuickReply: (_, { input }, context) =>
        quickReplies(context.world).create(context.requireUser().id, input),
      editQuickReply: (_, { input }, context) =>
        quickReplies(context.world).edit(context.requireUser().id, input),
      deleteQuickReply: (_, { input }, context) =>
        quickReplies(context.world).delete(context.requireUser().id, input.replyId),
    },
  },
};
