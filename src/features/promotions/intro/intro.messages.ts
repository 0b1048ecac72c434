import { defineMessages } from 'react-intl';

export const introMessages = defineMessages({
  title: {
    id: 'promotions.ftue-title',
    defaultMessage: 'How promoting works',
    description: 'Title of the pages that explain promoted listings',
  },
  firstTitle: {
    id: 'promotions.ftue-section-one-title',
    defaultMessage: 'Stand out',
    description: 'Heading of a page that explains promoted listings',
  },
  firstText: {
    id: 'promotions.ftue-section-one-message',
    defaultMessage: 'Buyers nearby see your item before others.',
    description: 'Explains promoted listings',
  },
  secondTitle: {
    id: 'promotions.ftue-section-two-title',
    defaultMessage: 'Stay on top',
    description: 'Heading of a page that explains promoted listings',
  },
  secondText: {
    id: 'promotions.ftue-section-two-message',
    defaultMessage: 'It keeps its place for as long as it’s promoted.',
    description: 'Explains promoted listings',
  },
  thirdTitle: {
    id: 'promotions.ftue-section-three-title',
    defaultMessage: 'Sell faster',
    description: 'Heading of a page that explains promoted listings',
  },
  thirdText: {
    id: 'promotions.ftue-section-three-message',
    defaultMessage: 'More people look, so more people write.',
    description: 'Explains promoted listings',
  },
  fourthTitle: {
    id: 'promotions.ftue-section-four-title',
    defaultMessage: 'See how it does',
    description: 'Heading of a page that explains promoted listings',
  },
  fourthText: {
    id: 'promotions.ftue-section-four-message',
    defaultMessage: 'Your listings show how many people have looked at each item and written to you.',
    description: 'Explains promoted listings',
  },
  help: {
    id: 'promotions.ftue-help-button',
    defaultMessage: 'Learn more',
    description: 'Opens the help page about promoted listings',
  },
  done: {
    id: 'promotions.ftue-final-button',
    defaultMessage: 'Got it',
    description: 'Closes the pages that explain promoted listings',
  },
});
