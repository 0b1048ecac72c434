import { defineMessages } from 'react-intl';

const missing = 'Stands for something that the buyer hasn’t told yet';

export const buyerFastResponseMessages = defineMessages({
  fastResponse: {
    id: 'discussion.BuyerFastResponse.fastResponse',
    defaultMessage: 'I want a faster response',
    description: 'Names the switch that shares how to reach the buyer with a car dealer',
  },
  includeMyInfo: {
    id: 'discussion.BuyerFastResponse.includeMyInfo',
    defaultMessage: 'Include my information',
    description: 'Heading above what is shared with a car dealer',
  },
  edit: {
    id: 'discussion.BuyerFastResponse.edit',
    defaultMessage: 'Edit',
    description: 'Button that leads to changing what is shared with a car dealer',
  },
  phone: { id: 'discussion.BuyerFastResponse.phone', defaultMessage: 'Phone number', description: missing },
  email: { id: 'discussion.BuyerFastResponse.email', defaultMessage: 'Email', description: missing },
  name: { id: 'discussion.BuyerFastResponse.name', defaultMessage: 'Name', description: missing },
  call: {
    id: 'discussion.ClickToCallButton.label',
    defaultMessage: 'Call for quick answers',
    description: 'Button that calls a car dealer',
  },
});
