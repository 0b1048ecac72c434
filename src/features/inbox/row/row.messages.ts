import { defineMessage, defineMessages } from 'react-intl';

export const rowMessages = defineMessages({
  viewProfile: {
    id: 'inbox.row.view-profile',
    defaultMessage: 'View profile',
    description: 'What a press on somebody’s picture does; their name follows',
  },
  delete: {
    id: 'LDInboxRow.InboxRowArchiveAction.deleteBtn',
    defaultMessage: 'Delete',
    description: 'Button behind a row of the inbox',
  },
  pin: {
    id: 'inbox.inboxRowPinAction.pin',
    defaultMessage: 'Pin',
    description: 'Button behind a conversation that keeps it at the top of the inbox',
  },
  unpin: {
    id: 'inbox.inboxRowPinAction.unpin',
    defaultMessage: 'Unpin',
    description: 'Button behind a conversation that is kept at the top of the inbox',
  },
  deactivatedUserName: {
    id: 'inbox.inboxScreen.messageRow.deactivatedUserName',
    defaultMessage: 'Account Deactivated',
    description: 'Stands in place of the name of somebody who has closed their account',
  },
  deactivatedUserBody: {
    id: 'inbox.inboxScreen.messageRow.deactivatedUserBody',
    defaultMessage: "This user's account is deactivated",
    description: 'Stands in place of the last message of somebody who has closed their account',
  },
  deactivatedUserPicture: {
    id: 'InboxRowAvatar.userDeactivatedAlt',
    defaultMessage: 'User Deactivated',
    description: 'Names the empty picture of somebody who has closed their account',
  },
  unread: {
    id: 'inbox.inboxScreen.alertRow.unread',
    defaultMessage: 'Unread',
    description: 'Said before a row of the inbox that is new, for screen readers',
  },
  pinned: {
    id: 'inbox.inboxScreen.alertRow.pinned',
    defaultMessage: 'Pinned',
    description: 'Said of a conversation that is kept at the top of the inbox, for screen readers',
  },
});

export const unreadCountMessage = defineMessage<{ groupedUnreadCount: number }>({
  id: 'inbox.inboxScreen.alertRow.unreadCount',
  defaultMessage: '{groupedUnreadCount} unread',
  description: 'How many of the conversations about a listing are new',
});

export const noResponseMessages = defineMessages({
  noResponse: {
    id: 'notifications.NoResponseActionBanner.noResponse',
    defaultMessage: 'Still no response.',
    description: 'Below a conversation in the inbox that the other person hasn’t answered for a day',
  },
  seeSimilar: {
    id: 'notifications.NoResponseActionBanner.seeSimilar',
    defaultMessage: 'See similar listings',
    description: 'Goes on after “Still no response.” and opens a list of them',
  },
});
