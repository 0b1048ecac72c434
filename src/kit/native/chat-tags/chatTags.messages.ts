import { defineMessages } from 'react-intl';

export const chatTagMessages = defineMessages({
  readyToBuy: {
    id: 'discussion-screen.tooltip-autos-ready-to-buy-tooltip',
    defaultMessage: 'This buyer has asked several questions, and is likely to buy soon.',
    description: 'Explains to a seller why a buyer is marked as ready to buy',
  },
  explain: {
    id: 'discussion-screen.explain-tag',
    defaultMessage: 'What does this mean?',
    description: 'Name of the question mark beside a note about a buyer',
  },
});
