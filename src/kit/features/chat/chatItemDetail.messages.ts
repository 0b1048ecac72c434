import { defineMessages } from 'react-intl';

export const chatItemDetailMessages = defineMessages({
  seeItemDetails: {
    id: 'chat.ChatItemDetail.seeItemDetails',
    defaultMessage: 'See item details',
    description: 'Opens what a conversation is about',
  },
  itemRemoved: {
    id: 'chat.ChatItemDetail.itemRemoved',
    defaultMessage: 'Item removed',
    description: 'In place of the title of an item that is gone',
  },
});
