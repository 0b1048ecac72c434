import { defineMessages } from 'react-intl';

const point = 'What speaks for a tool that a business can get';

export const upsellQuickRepliesMessages = defineMessages({
  title: {
    id: 'UpsellQuickReplies.title',
    defaultMessage: 'Enhance your customer experience with quick replies',
    description: 'Heading of a page about a tool that a business can get',
  },
  improveResponseTime: {
    id: 'UpsellQuickReplies.improveResponseTime',
    defaultMessage: 'Improve response time',
    description: point,
  },
  improveResponseTimeSubtitle: {
    id: 'UpsellQuickReplies.improveResponseTimeSubtitle',
    defaultMessage: 'Answer frequently asked questions faster through personalized template responses',
    description: point,
  },
  boostEfficiency: {
    id: 'UpsellQuickReplies.boostEfficiency',
    defaultMessage: 'Boost efficiency and productivity',
    description: point,
  },
  boostEfficiencySubtitle: {
    id: 'UpsellQuickReplies.boostEfficiencySubtitle',
    defaultMessage: 'Reduce time spent on routine tasks and focus more on complex inquiries',
    description: point,
  },
  consistentCommunication: {
    id: 'UpsellQuickReplies.consistentCommunication',
    defaultMessage: 'Ensure consistent communication',
    description: point,
  },
  consistentCommunicationSubtitle: {
    id: 'UpsellQuickReplies.consistentCommunicationSubtitle',
    defaultMessage: 'Maintain a consistent brand, voice and accuracy in customer communication',
    description: point,
  },
  contactManager: {
    id: 'UpsellQuickReplies.contactManager',
    defaultMessage: 'Contact your Account Manager',
    description: 'Button that leads to people who can help with it',
  },
});
