import { defineMessage, defineMessages } from 'react-intl';

export const requestTitleMessage = defineMessage<{ otherUserName: string }>({
  id: 'acceptDeclineBottomSheet.title',
  defaultMessage: 'New message request from \n "{otherUserName}"',
  description: 'Asks whether to talk to somebody who has written without a listing',
});

export const acceptDeclineMessages = defineMessages({
  accept: {
    id: 'acceptDeclineBottomSheet.accept',
    defaultMessage: 'Accept',
    description: 'Button that allows the other person to go on writing',
  },
  block: {
    id: 'acceptDeclineBottomSheet.block',
    defaultMessage: 'Block',
    description: 'Button that leads to blocking the other person, which also declines their request',
  },
  report: {
    id: 'acceptDeclineBottomSheet.report',
    defaultMessage: 'Report User',
    description: 'Button that leads to reporting the other person, which also declines their request',
  },
});
