import { defineMessages } from 'react-intl';

export const postActionsMessages = defineMessages({
  share: {
    id: 'community.useCommunityPostActions.share',
    defaultMessage: 'Share',
    description: 'Choice for a question or a reply',
  },
  removePost: {
    id: 'community.useCommunityPostActions.removePost',
    defaultMessage: 'Delete post',
    description: 'Choice for an own question',
  },
  reportPost: {
    id: 'community.useCommunityPostActions.reportPost',
    defaultMessage: 'Report post',
    description: 'Choice for the question of somebody else',
  },
  removeReply: {
    id: 'community.useCommunityPostActions.removeReply',
    defaultMessage: 'Remove reply',
    description: 'Choice for an own reply',
  },
  hideReply: {
    id: 'community.useCommunityPostActions.hideReply',
    defaultMessage: 'Hide reply',
    description: 'Choice for the reply of somebody else to an own question',
  },
  reportReply: {
    id: 'community.useCommunityPostActions.reportReply',
    defaultMessage: 'Report reply',
    description: 'Choice for the reply of somebody else',
  },
  reportUser: {
    id: 'community.useCommunityPostActions.reportUser',
    defaultMessage: 'Report user',
    description: 'Choice for the author of a question or a reply',
  },
  cancel: {
    id: 'community.useCommunityPostActions.cancel',
    defaultMessage: 'Cancel',
    description: 'Closes the choices for a question or a reply',
  },
  saved: {
    id: 'community.useCommunityPostSaving.savePost',
    defaultMessage: 'Post saved',
    description: 'Confirms that a question was put aside',
  },
  unsaved: {
    id: 'community.useCommunityPostSaving.unsavePost',
    defaultMessage: 'Post unsaved',
    description: 'Confirms that a question is no longer put aside',
  },
  reported: {
    id: 'community.userCommunityReportActions.youFiledAReport',
    defaultMessage: 'You filed a report',
    description: 'Confirms that a post or its author was reported',
  },
  postRemoved: {
    id: 'community.useCommunityRemoveActions.removePost',
    defaultMessage: "You've removed a post",
    description: 'Confirms that an own question was deleted',
  },
  replyRemoved: {
    id: 'community.useCommunityRemoveActions.removeReply',
    defaultMessage: "You've removed a reply",
    description: 'Confirms that a reply was deleted or hidden',
  },
});
