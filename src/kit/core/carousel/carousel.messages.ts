import { defineMessage, defineMessages } from 'react-intl';

export const carouselMessages = defineMessages({
  previous: {
    id: 'core.components.Carousel.prev',
    defaultMessage: 'Previous',
    description: 'Shows the slide before this one',
  },
  next: {
    id: 'core.components.Carousel.next',
    defaultMessage: 'Next',
    description: 'Shows the slide after this one',
  },
});

export const positionMessage = defineMessage<{ position: number; count: number }>({
  id: 'core.components.Carousel.position',
  defaultMessage: '{position} of {count}',
  description: 'Which of the slides is shown',
});
