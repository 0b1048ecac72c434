import { defineMessage, defineMessages } from 'react-intl';

export const postCardMessages = defineMessages({
  addReply: {
    id: 'community.postCard.addReply',
    defaultMessage: 'Add a reply',
    description: 'Button below a question of a neighbor',
  },
  communityPost: {
    id: 'community.postCard.communityPost',
    defaultMessage: 'Community post',
    description: 'Screen reader name of a question without a title',
  },
  share: {
    id: 'community.postCard.shareButton',
    defaultMessage: 'Share',
    description: 'Screen reader name of the button that shares a question',
  },
  replies: {
    id: 'community.postCard.repliesTitle',
    defaultMessage: 'replies',
    description: 'Stands after a number above 1',
  },
  reply: {
    id: 'community.postCard.replyTitle',
    defaultMessage: 'reply',
    description: 'Stands after the number 1',
  },
  you: {
    id: 'community.postCard.you',
    defaultMessage: ' (You)',
    description: 'Stands after the name of whoever reads it',
  },
  save: {
    id: 'community.postCard.saveButton',
    defaultMessage: 'Save community post',
    description: 'Screen reader name of the bookmark beside a question',
  },
  moreActions: {
    id: 'community.postCard.moreActions',
    defaultMessage: 'More actions',
    description: 'Screen reader name of the three dots beside a post',
  },
  startDM: {
    id: 'community.postCard.startDM',
    defaultMessage: 'Start DM',
    description: 'Screen reader name of the button that begins a chat with the author of a post',
  },
  addUpVote: {
    id: 'community.communityPostVote.addUpVote',
    defaultMessage: 'Add UpVote',
    description: 'Screen reader name of the thumb below a post that somebody could find useful',
  },
  removeUpVote: {
    id: 'community.communityPostVote.removeUpVote',
    defaultMessage: 'Remove UpVote',
    description: 'Screen reader name of the thumb below a post that somebody finds useful',
  },
});

export const replyCountMessage = defineMessage<{ replyCount: number }>({
  id: 'community.postCard.replyCount',
  defaultMessage: 'View replies, there {replyCount, plural, one {is # reply} other {are # replies}}',
  description: 'Screen reader name of the number of replies, which opens them',
});

export const postDateMessage = defineMessage<{ date: string }>({
  id: 'community.postCard.postDate',
  defaultMessage: ' • {date}',
  description: 'Stands after the name of the author, such as “ • 3 days ago”',
});

export const locationMessage = defineMessage<{ location: string }>({
  id: 'community.postCard.userNameAndLocation',
  defaultMessage: ' in {location}',
  description: 'Stands after the name of the author, and when they wrote',
});
