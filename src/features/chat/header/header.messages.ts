import { defineMessage, defineMessages } from 'react-intl';

export const headerMessages = defineMessages({
  listingSold: {
    id: 'messages.DiscussionItemHeader.listingSold',
    defaultMessage: 'Sold',
    description: 'On the small photo of an item that has been sold',
  },
  openItem: {
    id: 'messages.DiscussionItemHeader.openItem',
    defaultMessage: 'Navigate to the item detail',
    description: 'Name of the small photo that leads to the item of the conversation',
  },
  pin: {
    id: 'chat.DiscussionNavigationHeader.pin',
    defaultMessage: 'Pin conversation',
    description: 'Name of the button that keeps a conversation at the top of the inbox',
  },
  unpin: {
    id: 'chat.DiscussionNavigationHeader.unpin',
    defaultMessage: 'Unpin conversation',
    description: 'Name of the button that lets a pinned conversation go back among the others',
  },
  tools: {
    id: 'chat.DiscussionNavigationHeader.tools',
    defaultMessage: 'Business tools',
    description: 'Name of the button that opens what helps a business to answer',
  },
  toolsHint: {
    id: 'chat.DiscussionNavigationHeader.infoBox',
    defaultMessage: 'Access business tools here to\nenhance customer interactions',
    description: 'Points once at the button that opens what helps a business to answer',
  },
  menu: {
    id: 'chat.DiscussionNavigationHeader.menu',
    defaultMessage: 'More',
    description: 'Name of the button that opens help, blocking and reporting',
  },
  loading: {
    id: 'chat.DiscussionNavigationHeader.loading',
    defaultMessage: 'Loading',
    description: 'While a conversation is being pinned or unpinned',
  },
  pinned: {
    id: 'chat.DiscussionNavigationHeader.pinned',
    defaultMessage: 'Pinned',
    description: 'The conversation now stands at the top of the inbox',
  },
  unpinned: {
    id: 'chat.DiscussionNavigationHeader.unpinned',
    defaultMessage: 'Unpinned',
    description: 'The conversation no longer stands at the top of the inbox',
  },
});

export const aboutMessage = defineMessage<{ heading: string; subject: string }>({
  id: 'chat.DiscussionNavigationHeader.about',
  defaultMessage: '{heading} about {subject}',
  description: 'Heading of a conversation for screen readers: “Message about Mantel clock, $85”',
});
