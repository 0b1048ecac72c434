import { defineMessages } from 'react-intl';

const row = 'Row of the tools of a business';

export const businessToolsMessages = defineMessages({
  title: {
    id: 'businessTools.title',
    defaultMessage: 'Business tools',
    description: 'Heading of the tools of a business',
  },
  businessAccountId: {
    id: 'businessTools.businessAccountId',
    defaultMessage: 'Business Account ID',
    description: row,
  },
  businessPortal: {
    id: 'businessTools.businessPortal',
    defaultMessage: 'Business portal',
    description: row,
  },
  quickReplies: { id: 'businessTools.quickReplies', defaultMessage: 'Quick Replies', description: row },
  autoResponder: { id: 'businessTools.autoResponder', defaultMessage: 'Auto Responder', description: row },
  edit: {
    id: 'businessTools.edit',
    defaultMessage: 'Edit',
    description: 'Stands at the end of a row that leads to a tool of a business',
  },
});
