import { defineMessages } from 'react-intl';

export const phoenixOnboardingMessages = defineMessages({
  onboardingTitle: {
    id: 'phoenix.PostFlow.onboardingTitle',
    defaultMessage: 'You’re invited to try the\nnew posting experience',
    description: 'Heading of an invitation to post camera first',
  },
  onboardingAction: {
    id: 'phoenix.PostFlow.onboardingAction',
    defaultMessage: 'Try it now',
    description: 'Button that accepts the invitation',
  },
  onboardingLegal: {
    id: 'phoenix.PostFlow.onboardingLegal',
    defaultMessage:
      'This feature auto-populates your post with AI-generated content based on your photos and other inputs. AI-generated content may be false or inaccurate, so carefully review the content of your post to make sure it is accurate before you post your item.',
    description: 'Below the button that accepts the invitation',
  },
  play: {
    id: 'phoenix.PostFlow.onboardingPlay',
    defaultMessage: 'Play the preview',
    description: 'Names a button to screen readers',
  },
  pause: {
    id: 'phoenix.PostFlow.onboardingPause',
    defaultMessage: 'Pause the preview',
    description: 'Names a button to screen readers',
  },
});
