import { defineMessages } from 'react-intl';

export const interestMessages = defineMessages({
  onboardingTitle: {
    id: 'onboarding.OnboardingBuyerInterestSelectionScreen.title',
    defaultMessage: 'Select 3 categories to personalize your feed',
    description: 'Heading of one of the first steps, above the categories',
  },
  title: {
    id: 'onboarding.UserInterestSelectionScreen.title',
    defaultMessage: 'Personalize your feed',
    description: 'Heading above the categories that people can prefer',
  },
  apply: {
    id: 'onboarding.OnboardingBuyerInterestSelectionScreen.apply',
    defaultMessage: 'Apply',
    description: 'Button that saves the chosen categories',
  },
  retry: {
    id: 'onboarding.InterestPicker.retry',
    defaultMessage: 'Retry',
    description: 'Button that loads the categories again after a failure',
  },
});
