import { defineMessage } from 'react-intl';

export const countOfMaxMessage = defineMessage<{ count: number; maxCount: number }>({
  id: 'inbox.inboxScreen.group.conversationCountOfMax',
  defaultMessage: '{count}/{maxCount} conversations',
  description: 'How many conversations are pinned, and how many can be',
});

export const countMessage = defineMessage<{ count: number }>({
  id: 'inbox.inboxScreen.group.conversationCount',
  defaultMessage: '{count, plural, one {# conversation} other {# conversations}}',
  description: 'How many buyers have written about a listing',
});

export const unreadMessage = defineMessage<{ unread: number }>({
  id: 'inbox.inboxScreen.group.unreadCount',
  defaultMessage: '{unread} unread',
  description: 'How many conversations of the list below are new',
});

export const postedMessage = defineMessage<{ postDate: string }>({
  id: 'inbox.inboxScreen.listing.posted',
  defaultMessage: 'Posted {postDate}',
  description: 'Since when a listing has been for sale',
});
