import { defineMessages } from 'react-intl';

export const captchaMessages = defineMessages({
  title: {
    id: 'captcha.screen-title',
    defaultMessage: 'Security check',
    description: 'Header of the screen on which people show that they are human',
  },
  description: {
    id: 'captcha.header-description',
    defaultMessage: 'Please show that you are human, and we will carry on where you were.',
    description: 'Explanation above the captcha',
  },
});
