import { defineMessages } from 'react-intl';

export const inboxAdMessages = defineMessages({
  why: {
    id: 'inboxAd.ad.why',
    defaultMessage: 'Why this ad?',
    description: 'Spoken label of the button beside an ad among messages',
  },
  explanation: {
    id: 'inbox-screen.ad-tooltip',
    defaultMessage: 'Ads help to keep Lindora free. This one isn’t a message, and its shop can’t read yours.',
    description: 'Explains an ad among messages',
  },
});
