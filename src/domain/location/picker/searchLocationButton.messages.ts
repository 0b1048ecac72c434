import { defineMessage } from 'react-intl';

export const setLocationMessage = defineMessage({
  id: 'setLocation',
  defaultMessage: 'Set your location',
  description: 'Button that lets people choose around which place services, news or coupons are looked for',
});
