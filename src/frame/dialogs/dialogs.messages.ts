import { defineMessages } from 'react-intl';

export const dialogMessages = defineMessages({
  allow: {
    id: 'permissions.affirm',
    defaultMessage: 'Allow',
    description: 'Agrees to be asked for a permission by the phone',
  },
  notNow: {
    id: 'permissions.reject',
    defaultMessage: 'Not now',
    description: 'Declines to be asked for a permission by the phone',
  },
});

export const tryAgainMessages = defineMessages({
  title: {
    id: 'screen.inlineChallengeTryAgain.title',
    defaultMessage: 'Verification required',
    description: 'Title of the question to somebody who has left the verification without finishing it',
  },
  body: {
    id: 'screen.inlineChallengeTryAgain.body',
    defaultMessage:
      'You must complete our verification process before moving forward. We need to verify it’s you to help keep Lindora safe.',
    description: 'Why the verification is needed',
  },
  affirmText: {
    id: 'screen.inlineChallengeTryAgain.affirmText',
    defaultMessage: 'Verify',
    description: 'Opens the verification again',
  },
  rejectText: {
    id: 'screen.inlineChallengeTryAgain.rejectText',
    defaultMessage: 'No thanks',
    description: 'Gives up what needed the verification',
  },
});
