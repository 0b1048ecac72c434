import { defineMessages } from 'react-intl';

export const animationExamplesMessages = defineMessages({
  title: {
    id: 'animationExamples.AnimationExamplesScreen.title',
    defaultMessage: 'Animation Examples',
    description: 'Title of a list of animations that developers can try',
  },
  disclaimer: {
    id: 'animationExamples.AnimationExamplesScreen.disclaimer',
    defaultMessage:
      'These examples are only examples. They are not approved for production use. They should be looked at as a starting point for your own animations that you will work the Design Team on polishing.',
    description: 'Stands above a list of animations that developers can try',
  },
});
