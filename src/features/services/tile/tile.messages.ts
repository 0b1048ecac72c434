import { defineMessage, type MessageTag } from 'react-intl';

type ResponseTime = {
  responseTime: number;
  plural: string;
  highlight: MessageTag;
};

export const tileMessages = {
  topPro: defineMessage({
    id: 'ServiceDetailInfo.topPro',
    defaultMessage: 'Top pro',
    description: 'Says that a provider of services is among the best',
  }),
  jobsNearYou: defineMessage<{ count: number }>({
    id: 'ServiceDetailInfo.jobsNearYou',
    defaultMessage: '{count} similar jobs done near you',
    description: 'Says how often a provider has been hired',
  }),
  responseHours: defineMessage<ResponseTime>({
    id: 'ServiceDetailInfo.responseTime',
    defaultMessage:
      'Responds in about <highlight>{responseTime} {plural, select, true {hours} other {hour}}</highlight>',
    description: 'Says how many hours a provider takes to answer',
  }),
  responseMinutes: defineMessage<ResponseTime>({
    id: 'ServiceDetailInfo.responseTimeInMinutes',
    defaultMessage:
      'Responds in about <highlight>{responseTime} {plural, select, true {minutes} other {minute}}</highlight>',
    description: 'Says how many minutes a provider takes to answer',
  }),
};
