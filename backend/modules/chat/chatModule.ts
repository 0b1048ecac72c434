import type {
  ChatDiscussionInput,
  CreateQuickReplyInput,
  DeleteQuickReplyInput,
  EditQuickReplyInput,
  MakeOfferInput,
  PostFirstMessageInput,
  PostMessageInput,
  UpdateP2PRequestStatusInput,
  UpdateReadDateInput,
} from '@/graphql/generated/schema';
import type { RequestContext } from '../../context';
import type { BackendModule } from '../../module';
import { listings } from '../listings/listings';
import {
  answerRequest,
  makeOffer,
  openDiscussion,
  react,
  readUntil,
  writeFirst,
  writeLater,
} from './conversation';
import { discussions } from './discussions';
import { quickReplies } from './quickReplies';
import { sellerAnswers } from './sellerAnswers';
import { suggestedMessages } from './suggestedMessages';

export const chatModule: BackendModule = {
  name: 'chat',
  settings: [sellerAnswers],
  resolvers: {
    Query: {
      chatDiscussion: (_: unknown, { input }: { input: ChatDiscussionInput }, context: RequestContext) =>
        openDiscussion(input, context),
      suggestedMessageForItem: (
        _: unknown,
        { listingId, itemId }: { listingId?: string | null; itemId?: string | null },
        { world, caller }: RequestContext,
      ) => {
        const listing = listings(world).find(listingId ?? itemId ?? '');
        const discussion =
          listing && caller && discussions(world).between(caller.id, listing.sellerId, listing.listingId);
        return {
          threadInfo: discussion && { id: discussion.id },
          suggestions: listing ? suggestedMessages(listing) : [],
        };
      },
      quickReplies: (_: unknown, __: unknown, context: RequestContext) =>
        quickReplies(context.world).of(context.requireUser().id),
    },
    Mutation: {
      postFirstMessage: (_: unknown, { data }: { data: PostFirstMessageInput }, context: RequestContext) => ({
        discussionId: writeFirst(data, context).id,
      }),
      postMessage: (
        _: unknown,
        { data, photoUuids }: { data: PostMessageInput; photoUuids?: string[] | null },
        context: RequestContext,
      ) => writeLater(data, photoUuids ?? [], context),
      makeOffer: (_: unknown, { data }: { data: MakeOfferInput }, context: RequestContext) =>
        makeOffer(data, context),
      updateReadDate: (_: unknown, { data }: { data: UpdateReadDateInput }, context: RequestContext) =>
        readUntil(data, context),
      updateP2PRequestStatus: (
        _: unknown,
        { input }: { input: UpdateP2PRequestStatusInput },
        context: RequestContext,
      ) => answerRequest(input, context),
      setMessageReaction: (
        _: unknown,
        { messageId, reaction }: { messageId: string; reaction?: string | null },
        context: RequestContext,
      ) => react(messageId, reaction ?? undefined, context),
      createQuickReply: (_: unknown, { input }: { input: CreateQuickReplyInput }, context: RequestContext) =>
        quickReplies(context.world).create(context.requireUser().id, input.title, input.message),
      editQuickReply: (_: unknown, { input }: { input: EditQuickReplyInput }, context: RequestContext) =>
        quickReplies(context.world).edit(context.requireUser().id, input),
      deleteQuickReply: (_: unknown, { input }: { input: DeleteQuickReplyInput }, context: RequestContext) =>
        quickReplies(context.world).delete(context.requireUser().id, input.replyId),
    },
  },
};
