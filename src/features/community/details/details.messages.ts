import { defineMessage, defineMessages, type MessageTag } from 'react-intl';

export const detailsMessages = defineMessages({
  retry: {
    id: 'community.CommunityPostDetails.retry',
    defaultMessage: 'Retry',
    description: 'Loads a question again that could not be loaded',
  },
  addAReply: {
    id: 'community.CommunityPostDetails.addAReply',
    defaultMessage: 'Add a reply',
    description: 'In the empty field below the replies to a question',
  },
  failedToGetReplyId: {
    id: 'community.CommunityPostDetails.failedToGetReplyId',
    defaultMessage: "Failed to fetch reply's id",
    description: 'Shown when the server hasn’t said what became of a reply',
  },
  signIn: {
    id: 'community.CommunityPostDetails.signInToReply',
    defaultMessage: 'Sign in to reply',
    description: 'Screen reader name of what leads to the sign-in in place of the field for a reply',
  },
  noRepliesTitle: {
    id: 'community.CommunityPostNoReplies.title',
    defaultMessage: 'No replies yet',
    description: 'Below a question that nobody has answered',
  },
  noRepliesForAuthor: {
    id: 'community.CommunityPostNoReplies.forAuthor',
    defaultMessage: 'We’ll let you know as soon as a neighbor replies.',
    description: 'Below “No replies yet”, for whoever asked',
  },
  noRepliesForOthers: {
    id: 'community.CommunityPostNoReplies.forOthers',
    defaultMessage: 'Do you know something that could help? Be the first to reply.',
    description: 'Below “No replies yet”, for everybody who could answer',
  },
  goneTitle: {
    id: 'CommunityPostDetailNoContent.title',
    defaultMessage: 'Sorry, this post is no longer available',
    description: 'In place of a question that was deleted',
  },
  goneButton: {
    id: 'CommunityPostDetailNoContent.cta',
    defaultMessage: 'See more from the Community',
    description: 'Opens the other questions',
  },
});

export const communityGuidelinesMessage = defineMessage<{ Link: MessageTag }>({
  id: 'community.CreateCommunityPostScreen.communityGuidelines',
  defaultMessage:
    'By posting this you have read and agreed to abide by <Link>Lindora’s Community Rules</Link>',
  description: 'Stands where somebody writes a question or a reply; the link opens an article',
});
