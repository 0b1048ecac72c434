import { defineMessages } from 'react-intl';

const point = 'What speaks for a tool that a business can get';

export const upsellAutoResponderMessages = defineMessages({
  title: {
    id: 'UpsellAutoResponder.title',
    defaultMessage: 'Always stay connected to your customers with Auto Responder',
    description: 'Heading of a page about a tool that a business can get',
  },
  opportunityTitle: {
    id: 'UpsellAutoResponder.opportunityTitle',
    defaultMessage: 'Never miss an opportunity',
    description: point,
  },
  opportunitySubtitle: {
    id: 'UpsellAutoResponder.opportunitySubtitle',
    defaultMessage:
      'Respond to inquiries automatically after business hours, to keep conversations moving forward.',
    description: point,
  },
  workloadTitle: {
    id: 'UpsellAutoResponder.workloadTitle',
    defaultMessage: 'Streamline your workload',
    description: point,
  },
  workloadSubtitle: {
    id: 'UpsellAutoResponder.workloadSubtitle',
    defaultMessage: 'Spend less time managing messages and more time growing your business.',
    description: point,
  },
  salesTitle: {
    id: 'UpsellAutoResponder.salesTitle',
    defaultMessage: 'Drive more sales',
    description: point,
  },
  salesSubtitle: {
    id: 'UpsellAutoResponder.salesSubtitle',
    defaultMessage: 'Timely responses keep customers engaged and increase their likelihood to purchase.',
    description: point,
  },
  contactManager: {
    id: 'UpsellAutoResponder.contactManager',
    defaultMessage: 'Contact your Account Manager',
    description: 'Button that leads to people who can help with it',
  },
});
