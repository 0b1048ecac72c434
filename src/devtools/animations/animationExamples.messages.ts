import { defineMessage, defineMessages } from 'react-intl';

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
  sparkles: {
    id: 'AnimationExamples.ParticleExample.header',
    defaultMessage: 'Check out the sparkles on the header!',
    description: 'Points developers to an animation in the title above',
  },
  clickMe: {
    id: 'AnimationExamples.ParticleExample.clickMe',
    defaultMessage: 'Click me!',
    description: 'Below a button from which hearts burst',
  },
});

export const pulseCountMessage = defineMessage<{ count: number }>({
  id: 'AnimationExamples.ParticleExample.pulseCount',
  defaultMessage: 'Heart pulse count: {count}',
  description: 'How many hearts burst from a button at once',
});

export const maxHeartCountMessage = defineMessage<{ count: number }>({
  id: 'AnimationExamples.ParticleExample.maxHeartCount',
  defaultMessage: 'Max heart count: {count}',
  description: 'How many hearts can fly at the same time',
});
