import { defineMessages } from 'react-intl';

export const adPrivacyPromptMessages = defineMessages({
  title: {
    id: 'ads-permissions.card-title',
    defaultMessage: 'Ads that fit you',
    description: 'Title of the sheet before the phone asks whether the app may track',
  },
  message: {
    id: 'ads-permissions.card-message',
    defaultMessage:
      'Ads keep selling free. On the next screen you decide whether they may be chosen by what you do in other apps, too. You’ll see as many ads either way.',
    description: 'What the phone’s question about tracking means',
  },
});
