import { defineMessages } from 'react-intl';

const row = 'Row of the sheet that a button above a conversation opens';

export const sheetMessages = defineMessages({
  help: { id: 'chat.DiscussionBottomSheet.help-title', defaultMessage: 'Help', description: row },
  block: { id: 'chat.DiscussionBottomSheet.block', defaultMessage: 'Block', description: row },
  report: { id: 'chat.DiscussionBottomSheet.report', defaultMessage: 'Report', description: row },
  quickReplies: {
    id: 'chat.BusinessToolsBottomSheet.quickReplies',
    defaultMessage: 'Quick Replies',
    description: row,
  },
  autoResponder: {
    id: 'chat.BusinessToolsBottomSheet.autoResponder',
    defaultMessage: 'Auto Responder',
    description: row,
  },
});
