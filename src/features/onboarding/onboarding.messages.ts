import { defineMessages } from 'react-intl';

export const onboardingMessages = defineMessages({
  skip: {
    id: 'onboarding.OnboardingSkipButton.skip',
    defaultMessage: 'Skip',
    description: 'Button that leaves one of the first steps without an answer',
  },
  next: {
    id: 'onboarding.searchLocation.next',
    defaultMessage: 'Next',
    description: 'Button that leads on once a place is chosen',
  },
});
